/*
 * Draws an icon above a label as one button, which answers a press with a haptic and then calls
 * onPress.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '@/components';
import { t } from '@/core/translations';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { playHaptic } from '@/platform/haptics';
import { CircledUpArrow } from './circled-up-arrow';

export function ViewAllButton({ onPress }: { onPress: () => void }) {
  const press = () => {
    // Comes first and is not waited for, so the press is felt without holding up what follows.
    playHaptic('medium');
    onPress();
  };
  // The touch area grows by 20 above and below only; at the side it would reach over the
  // neighbouring card.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={{ top: 20, bottom: 20 }}
      style={styles.button}
      onPress={press}
    >
      <CircledUpArrow />
      <Text variant="footnote" weight="semibold">
        {t('common:viewAll')}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    alignSelf: 'center',
    gap: normalizedSizes.size2,
    paddingHorizontal: normalizedSizesWidth.size6,
  },
});
