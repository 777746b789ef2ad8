/*
 * Draws a row with a status mark and a text wholly from its props. It keeps no state and no timer,
 * so the owner alone decides when the spinner gives way to the check mark, by turning
 * `isCompleted`.
 */
import { animationAssets } from '@/design-system/assets/animation-assets';
import { CheckCircleFilledIcon } from '@/design-system/icons/check-circle-filled-icon';
import { colorTokens } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Animation } from '@/platform/animation';
import { Text } from '../text/text';
import { View } from '../view/view';

/** One line of a list of things being done: a spinner, then a check mark. */
export function ProgressStep({ text, isCompleted }: { text: string; isCompleted: boolean }) {
  const color = isCompleted
    ? colorTokens.componentColors.buttons.tertiaryButton.fg
    : colorTokens.foreground.solidSecondary;
  // The spinner is unmounted, not stopped, when the step completes; a step set back to unfinished
  // mounts a new one.
  return (
    <View row centerX space={6}>
      {isCompleted ? (
        <CheckCircleFilledIcon />
      ) : (
        <Animation
          source={animationAssets.loadingSpinner}
          loop
          style={{ width: normalize(25), height: normalize(25) }}
        />
      )}
      <Text variant="body3" weight="semibold" color={color}>
        {text}
      </Text>
    </View>
  );
}
