/*
 * Draws one answer of the quiz as a radio button. It keeps no state: the parent says whether it is
 * selected and learns of a press, which is also felt as a haptic. Screen readers get the selection
 * through `aria-checked`, others through the colours.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '@/components';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { playHaptic } from '@/platform/haptics';

type AnswerItemProps = { answer: string; isSelected: boolean; onPress: () => void };

export function AnswerItem({ answer, isSelected, onPress }: AnswerItemProps) {
  // Runs for an answer already selected as well, so `onPress` must bear repeated calls.
  const press = () => {
    playHaptic('medium');
    onPress();
  };
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={isSelected}
      style={[styles.box, isSelected && styles.selected]}
      onPress={press}
    >
      <Text
        variant="callout"
        weight="medium"
        color={isSelected ? colorTokens.base.white : colorTokens.foreground.highEmphasis}
      >
        {answer}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * `selected` comes after `box` in the style array, so its border colour wins.
 */
const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    minHeight: normalizedSizes.size14,
    paddingVertical: normalizedSizes.size4,
    paddingHorizontal: normalizedSizesWidth.size4,
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
  selected: { borderColor: colorTokens.primary.dark, backgroundColor: colorTokens.primary.dark },
});
