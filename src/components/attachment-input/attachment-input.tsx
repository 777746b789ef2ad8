/*
 * Draws a round outlined button with a plus sign, which calls `onAddAttachment` without passing on
 * the press event.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { t } from '@/core/translations';
import { PlusIcon } from '@/design-system/icons/plus-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';

const { chat } = colorTokens.componentColors.formElements;

type AttachmentInputProps = { onAddAttachment: () => void; disabled?: boolean };

/** The button in a composer that asks for a photo. */
export function AttachmentInput({ onAddAttachment, disabled = false }: AttachmentInputProps) {
  // Disabling turns off presses and fades just the plus, to an opacity of 0.2; the border and the
  // background keep their look.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={t('common:add')}
      hitSlop={20}
      disabled={disabled}
      style={styles.button}
      onPress={() => onAddAttachment()}
    >
      <PlusIcon color={chat.fg2} opacity={disabled ? 0.2 : 1} />
    </TouchableOpacity>
  );
}

/**
 * A circle needs a radius of at least half the side, so `size5` has to follow when the side
 * changes.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: normalizedSizes.size10,
    height: normalizedSizes.size10,
    borderRadius: normalizedSizes.size5,
    borderWidth: 1,
    borderColor: chat.border,
    backgroundColor: chat.bg,
  },
});
