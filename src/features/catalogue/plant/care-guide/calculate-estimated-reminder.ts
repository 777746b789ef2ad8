import { type Dayjs, dayjs } from '@/core/dates';
import type { RepeatIntervalOptions } from '@/features/reminders/constants';
import { convertTo24Hour } from '@/features/reminders/repeat-time';
import type { ReminderWithPeriod } from '@/features/reminders/schemas';

const units = { days: 'day', weeks: 'week', months: 'month' } as const;

/**
 * When a reminder is likely to call next. The cycle is counted in time passed since the reminder was created, not in
 * calendar days, so a reminder due earlier in the day than its creation runs one day later.
 */
export function calculateEstimatedReminder({
  repeatInterval: { interval, intervalType },
  repeatTime,
  createdAt,
}: Pick<ReminderWithPeriod, 'repeatInterval' | 'repeatTime' | 'createdAt'>): Dayjs {
  const now = dayjs();
  const { hours, minutes } = convertTo24Hour(repeatTime);
  const today = now.hour(hours).minute(minutes).second(0);
  const next = today.isBefore(now) ? today.add(1, 'day') : today;

  const rest = elapsed(createdAt ? dayjs(createdAt) : now, next, intervalType) % interval;
  return rest === 0 ? next : next.add(interval - rest, units[intervalType]);
}

function elapsed(from: Dayjs, to: Dayjs, intervalType: RepeatIntervalOptions) {
  if (intervalType !== 'months') return to.diff(from, units[intervalType]);
  // The library's own difference loses a month where the earlier one is shorter.
  const months = (to.year() - from.year()) * 12 + to.month() - from.month();
  return from.add(months, 'month').isAfter(to) ? months - 1 : months;
}
