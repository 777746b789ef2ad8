/*
 * Joins the day from `findDueDay` to the reminder's time of day, converted to 24 hours.
 */
import { type Dayjs, dayjs } from '@/core/dates';
import { convertTo24Hour } from '@/features/reminders/repeat-time';
import type { ReminderWithPeriod } from '@/features/reminders/schemas';
import { findDueDay } from '@/features/reminders/task-dates';

type Call = Pick<ReminderWithPeriod, 'repeatInterval' | 'repeatTime' | 'createdAt'>;

/** When a reminder calls next. */
export function calculateEstimatedReminder(reminder: Call, now = new Date()): Dayjs {
  const { hours, minutes } = convertTo24Hour(reminder.repeatTime);
  const callFrom = (day: Dayjs) => findDueDay(reminder, day).hour(hours).minute(minutes);
  const next = callFrom(dayjs(now));
  // A call already past today restarts the search from tomorrow: daily at 8:00, asked at 8:01,
  // gives 8:00 tomorrow.
  return next.isBefore(now) ? callFrom(dayjs(now).add(1, 'day')) : next;
}
