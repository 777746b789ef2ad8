import dayjs from 'dayjs';
import type { ReminderWithPeriod } from './schemas';

/** The day one interval after `start`, as the ISO text of its first moment; never before the reminder's own first day. */
export function getNextTaskDate(
  { createdAt, repeatInterval }: Pick<ReminderWithPeriod, 'createdAt' | 'repeatInterval'>,
  start: Date = new Date(),
): string | null {
  if (!repeatInterval) return null;
  const { interval, intervalType } = repeatInterval;
  const from = dayjs(start).startOf('day');
  const created = dayjs(createdAt).startOf('day');
  if (from.isBefore(created)) return created.toISOString();
  switch (intervalType) {
    case 'days':
      return from.add(interval, 'day').toISOString();
    case 'weeks':
      return from.add(interval, 'week').toISOString();
    case 'months': {
      const month = from.startOf('month').add(interval, 'month');
      return month.date(Math.min(created.date(), month.daysInMonth())).toISOString();
    }
    default:
      return null;
  }
}
