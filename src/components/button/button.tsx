/*
 * Draws a button in colours looked up by variant in the design tokens. The touchable takes the
 * presses and the remaining props, `style` among them; an inner view carries the shape and the
 * background, and is reached through `innerViewProps`. It holds either a spinner or a row of
 * `left`, label and `right`.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Spinner } from '../spinner/spinner';
import { Text } from '../text/text';
import { View, type ViewProps } from '../view/view';

const { buttons } = colorTokens.componentColors;

/**
 * Derived from the tokens, so a new entry under `buttons` becomes a variant. It needs an `fg` but
 * may leave out `bg`.
 */
export type ButtonVariant = keyof typeof buttons;

type ButtonProps = Omit<TouchableOpacityProps, 'children'> & {
  title?: string;
  variant?: ButtonVariant;
  /** Shows a spinner in place of the label; presses are off meanwhile. */
  loading?: boolean;
  left?: ReactNode;
  right?: ReactNode;
  /**
   * Has no effect on a disabled label, nor on the spinner, which takes the variant's `fg`.
   */
  titleColor?: string;
  numberOfLines?: number;
  innerViewProps?: ViewProps;
};

export function Button({
  title,
  variant = 'primaryButton',
  loading = false,
  disabled = false,
  left,
  right,
  titleColor,
  numberOfLines,
  innerViewProps,
  ...touchable
}: ButtonProps) {
  const { bg, fg }: { bg?: string; fg: string } = buttons[variant];
  // The secondary button is see-through whatever its token says, until `disabled` puts the primary
  // button's disabled background in its place.
  const background = variant === 'secondaryButton' ? 'transparent' : bg;
  // `loading` alone blocks presses but keeps the variant's colours, since the colour checks below
  // look at `disabled` only.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={title}
      aria-busy={loading}
      {...touchable}
      disabled={disabled || loading}
    >
      <View
        center
        // No padding above and below: a phone cuts a label to the room that is left.
        px={normalizedSizes.size4_5}
        radius={normalizedSizes.size4_5}
        height={normalizedSizes.size15}
        color={disabled ? buttons.primaryButton.bgDisabled : background}
        {...innerViewProps}
      >
        {loading ? (
          <Spinner size="small" color={fg} />
        ) : (
          <View row center style={{ alignSelf: 'stretch' }}>
            {left}
            <View centerX style={{ flexGrow: 1, flexShrink: 1 }}>
              <Text
                weight="semibold"
                center
                numberOfLines={numberOfLines}
                color={disabled ? buttons.primaryButton.borderDisabled : (titleColor ?? fg)}
              >
                {title}
              </Text>
            </View>
            {right}
          </View>
        )}
      </View>
    </TouchableOpacity>
  );
}
