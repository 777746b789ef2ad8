import { dayjs } from '@/core/dates';
import { colorTokens } from '@/design-system/tokens';

export const DAY_KEY = 'YYYY-MM-DD';

export type Marking = { startingDay: boolean; endingDay: boolean; color: string };
export type MarkedDates = Record<string, Marking>;

/** Both ends included; as texts, days compare the same in every time zone. */
export function getDatesInRange(start: string, end: string) {
  const days: string[] = [];
  for (let day = start; day <= end; day = dayjs(day).add(1, 'day').format(DAY_KEY)) days.push(day);
  return days;
}

export function generateMarkedDates(days: string[]): MarkedDates {
  const sorted = [...days].sort();
  return Object.fromEntries(
    sorted.map((day) => [
      day,
      {
        startingDay: day === sorted[0],
        endingDay: day === sorted.at(-1),
        color: colorTokens.primary.default,
      },
    ]),
  );
}
