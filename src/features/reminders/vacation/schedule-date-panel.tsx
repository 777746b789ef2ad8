/*
 * Shows the vacation's range from the store, with the number of days between its ends underneath.
 */
import { StyleSheet } from 'react-native';
import { Text, View } from '@/components';
import { dayjs } from '@/core/dates';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { ArrowRightIcon } from '../icons/arrow-right-icon';
import { selectReminders } from '../slice';

/** From when to when, and how many days later that is. */
export function ScheduleDatePanel() {
  const range = useAppSelector(selectReminders).selectedDateRangeForVacationMode;
  // `dayjs(undefined)` means now, so without a stored range both ends show today and the total is
  // 0. The total below is the end minus the start in whole days, cut off and not rounded: May 4 to
  // May 10 gives 6, not the 7 dates that the range touches.
  const [start, end] = [dayjs(range?.startDate), dayjs(range?.endDate)];
  return (
    <View style={styles.panel}>
      <View row centerX p={normalizedSizes.size4} style={styles.dates}>
        <Text weight="bold">{start.format('MMM D')}</Text>
        <ArrowRightIcon />
        <Text weight="bold">{end.format('MMM D')}</Text>
      </View>
      <View center p={normalizedSizes.size3} style={styles.total}>
        <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
          {t('vacationMode:step2.totalDays', { totalDays: end.diff(start, 'day') })}
        </Text>
      </View>
    </View>
  );
}

/**
 * The border and the rounding belong to the panel; the total adds a line on top to part itself
 * from the dates.
 */
const styles = StyleSheet.create({
  panel: {
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
  dates: { justifyContent: 'space-between' },
  total: { borderTopWidth: 1, borderColor: colorTokens.borders.default },
});
