/*
 * Draws a rounded pill that holds either its title or a spinner. `loading` swaps the content only,
 * while `disabled` switches off presses and changes the colour of the label.
 */
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Spinner } from '../spinner/spinner';
import { Text, type TextProps } from '../text/text';

const { primaryBadge } = colorTokens.componentColors.badge;

type BadgeButtonProps = Pick<
  TouchableOpacityProps,
  'style' | 'onPress' | 'disabled' | 'hitSlop' | 'aria-label'
> & {
  title: string;
  textProps?: TextProps;
  /** Shows a spinner; unlike a `Button`, the badge still takes presses. */
  loading?: boolean;
};

/** A small pill for a secondary action. */
export function BadgeButton({
  title,
  style,
  textProps,
  disabled = false,
  loading = false,
  ...touchable
}: BadgeButtonProps) {
  // The spread comes after the default `aria-label`, so a caller's label wins over the title.
  // `textProps` works the same way: coming last, it can replace the variant, the weight and even
  // the disabled colour.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={title}
      {...touchable}
      disabled={disabled}
      style={[styles.pill, style]}
    >
      {loading ? (
        <Spinner style={styles.spinner} size={normalize(16)} color={primaryBadge.fg} />
      ) : (
        <Text
          variant="caption"
          weight="medium"
          color={disabled ? primaryBadge.fgDisabled : primaryBadge.fg}
          {...textProps}
        >
          {title}
        </Text>
      )}
    </TouchableOpacity>
  );
}

/**
 * The radius equals the full height, more than the half that round ends need. The side margin
 * belongs to the pill, so a caller that spaces it otherwise has to clear it through `style`.
 */
const styles = StyleSheet.create({
  pill: {
    height: normalizedSizes.size7,
    borderRadius: normalizedSizes.size7,
    paddingHorizontal: normalizedSizes.size4,
    marginHorizontal: normalizedSizes.size5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primaryBadge.bg,
  },
  spinner: { width: normalize(16), height: normalize(16) },
});
