/*
 * Draws a pill that names a date and passes a press on to its parent, which holds the date to jump
 * to.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '@/components';
import { dayjs } from '@/core/dates';
import { lng, t } from '@/core/translations';
import { ChevronRight } from '@/design-system/icons/chevron-right';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';

const { bg, fg } = colorTokens.componentColors.badge.primaryBadge;

/** Jumps to the next day with tasks. The strip of weeks has loaded the names of its month. */
export function NextTaskButton({ nextTaskDate, onPress }: { nextTaskDate: Date; onPress: () => void }) {
  // `locale` sets the language of this one value and leaves the global one alone. The format has
  // no leading zero: the fourth of May reads "May, 4" in English, and the result is put into the
  // translated sentence as `date`.
  const date = dayjs(nextTaskDate).locale(lng).format('MMMM, D');
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.pill}>
      <Text variant="callout" weight="semibold" color={fg}>
        {t('myGarden:tasks.nextTask', { date })}
      </Text>
      <ChevronRight color={fg} width={normalizedSizes.size4} height={normalizedSizes.size4} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalizedSizes.size1,
    paddingVertical: normalizedSizes.size2,
    paddingHorizontal: normalizedSizes.size4,
    borderRadius: normalizedSizes.size7,
    backgroundColor: bg,
  },
});
