/*
 * Draws a close icon inside a round touchable and passes presses and the disabled state straight
 * to it. The icon has no text, so the translated label is what a screen reader speaks.
 */
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { t } from '@/core/translations';
import { CloseIcon } from '@/design-system/icons/close-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

const { primaryBadge } = colorTokens.componentColors.badge;

type CloseProps = Pick<TouchableOpacityProps, 'style' | 'onPress' | 'disabled'> & { color?: string };

/** The round button that closes a sheet or a card. */
export function Close({ style, color = primaryBadge.fgDisabled, onPress, disabled }: CloseProps) {
  // The caller's style follows the button's own, so it can replace single values such as the
  // background, as CloseButton does.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={t('common:close')}
      style={[styles.button, style]}
      onPress={onPress}
      disabled={disabled}
    >
      <CloseIcon color={color} />
    </TouchableOpacity>
  );
}

/**
 * A fixed size with centred content keeps the icon in the middle whatever its own size.
 */
const styles = StyleSheet.create({
  button: {
    width: normalize(28),
    height: normalize(28),
    borderRadius: normalizedSizes.size7,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: normalizedSizes.size5,
    padding: normalizedSizes.size2_5,
    backgroundColor: primaryBadge.bg,
  },
});
