// The names of days in other languages come with their texts; there are none in Turkish.
import 'dayjs/locale/tr';
import { dayjs } from '@/core/dates';
import { lng } from '@/core/translations';
import { colorTokens } from '@/design-system/tokens';
import { styles } from './styles';

const DAYS_ON_OFFER = 30;

type DayState = { isDisabled: boolean; isSelected: boolean; isToday: boolean };

/** Formatting falls back to English for a language whose names are not loaded. */
export const getLocale = () => lng || 'en';

export const addDays = (date: Date, days: number) => dayjs(date).add(days, 'day').toDate();

export const generateDatesForMonth = (start: Date) =>
  Array.from({ length: DAYS_ON_OFFER }, (_, index) => addDays(start, index));

/** The last week is filled up with the days that follow. */
export function groupDatesIntoWeeks(dates: Date[]) {
  return Array.from({ length: Math.ceil(dates.length / 7) }, (_, week) => {
    const days = dates.slice(7 * week, 7 * week + 7);
    while (days.length < 7) days.push(addDays(days.at(-1)!, 1));
    return days;
  });
}

/** The days on offer, and further ones as far as `reach`. */
export function layOutWeeks(today: Date, reach: Date) {
  const windowStart = dayjs(today).startOf('isoWeek').toDate();
  const dates = generateDatesForMonth(windowStart);
  while (addDays(dates.at(-1)!, 1) <= reach) dates.push(addDays(dates.at(-1)!, 1));
  return { windowStart, weeks: groupDatesIntoWeeks(dates), lastDate: dates.at(-1)! };
}

export function generateWeekDayNames(windowStart: Date, today: Date, visibleWeek: Date, locale: string) {
  const nameOf = (date: Date) => dayjs(date).locale(locale).format('ddd');
  const isFirstWeek = visibleWeek.getTime() === windowStart.getTime();
  return Array.from({ length: 7 }, (_, index) => {
    const name = nameOf(addDays(windowStart, index));
    return { name, isToday: isFirstWeek && name === nameOf(today) };
  });
}

/** The page of a day: negative before the first, above the last one after it. */
export function calculateInitialScrollIndex(date: Date, windowStart: Date) {
  // Whole days of the calendar: a day on which the clocks change is an hour shorter or longer.
  const days = dayjs(date).startOf('day').diff(dayjs(windowStart).startOf('day'), 'day', true);
  return Math.floor(Math.round(days) / 7);
}

export function getTextColor({ isDisabled, isSelected, isToday }: DayState) {
  if (isDisabled) return colorTokens.foreground.ghostEmphasis;
  if (isSelected && isToday) return colorTokens.base.white;
  if (isSelected || isToday) return colorTokens.primary.default;
  return colorTokens.foreground.lowEmphasis;
}

export const getDayStyles = ({ isDisabled, isSelected, isToday }: DayState) => [
  styles.dayItem,
  isSelected && !isDisabled && (isToday ? styles.selectedTodayItem : styles.selectedDayItem),
  isDisabled && styles.disabledDayItem,
];
