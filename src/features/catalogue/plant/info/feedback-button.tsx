/*
 * Draws one of the two answers as a radio button. It holds no state: its owner says which answer
 * is selected and whether presses still count, and learns of a press through onPress.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { playHaptic } from '@/platform/haptics';
import { DislikeIcon } from './icons/dislike-icon';
import { LikeIcon } from './icons/like-icon';

export type Feedback = 'like' | 'dislike';

type FeedbackButtonProps = {
  /**
   * Picks the icon and the spoken label alike: like gives LikeIcon and potentialResults:like.
   */
  type: Feedback;
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
};

/**
 * Has to hold an entry for each Feedback, or the lookup by type no longer type-checks.
 */
const icons = { like: LikeIcon, dislike: DislikeIcon };

export function FeedbackButton({ type, selected, disabled, onPress }: FeedbackButtonProps) {
  const Icon = icons[type];
  const press = () => {
    // Not awaited, so the answer is handed on without waiting for the vibration.
    void playHaptic('medium');
    onPress();
  };
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-label={t(`potentialResults:${type}`)}
      aria-checked={selected}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={press}
      style={[styles.button, selected && styles.selected]}
    >
      <Icon color={selected ? colorTokens.base.white : colorTokens.foreground.highEmphasis} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    padding: normalizedSizes.size4,
    borderRadius: normalizedSizes.size3,
    backgroundColor: colorTokens.surface.secondary,
  },
  selected: { backgroundColor: '#007AFF' },
});
