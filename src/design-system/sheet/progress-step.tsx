/*
 * Shows a step's text beside a looping spinner or a check mark. It keeps no state: the parent
 * decides through isCompleted, and flipping that back brings the spinner again.
 */
import { Animation } from '@/platform/animation';
import { animationAssets } from '../assets/animation-assets';
import { CheckCircleFilledIcon } from '../icons/check-circle-filled-icon';
import { Text } from '../primitives/text';
import { View } from '../primitives/view';
import { colorTokens } from '../tokens';
import { normalize } from '../tokens/size-rule';

/** One line of a list of things being done: a spinner, then a check mark. */
export function ProgressStep({ text, isCompleted }: { text: string; isCompleted: boolean }) {
  // The text changes colour together with the mark, from a pale grey while the step runs to the
  // tertiary button's yellow once done.
  const color = isCompleted
    ? colorTokens.componentColors.buttons.tertiaryButton.fg
    : colorTokens.foreground.solidSecondary;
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
