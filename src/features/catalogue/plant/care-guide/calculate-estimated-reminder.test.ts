/*
 * Checks when a reminder calls next, with the clock stopped at a chosen moment. Each row gives the
 * creation date, interval, unit, time of day, current moment and expected call.
 */
import type { ReminderWithPeriod } from '@/features/reminders/schemas';
import { calculateEstimatedReminder } from './calculate-estimated-reminder';

/**
 * "8:00 AM" becomes hours 8, minutes 0 and period "AM", still on the 12-hour clock.
 */
const clock = (text: string) => {
  const [time = '', period] = text.split(' ');
  const [hours, minutes] = time.split(':').map(Number);
  return { hours, minutes, period } as ReminderWithPeriod['repeatTime'];
};

// Every 3 days from 1 May falls on 4, 7 and 10 May: a minute before 8:00 on the 7th still gives
// that day, a minute after gives the 10th. The monthly row skips February, which has no 31st.
it.each([
  ['2024-05-01T09:00', 3, 'days', '8:00 AM', '2024-05-05T10:00', '2024-05-07T08:00'],
  ['2024-05-01T09:00', 3, 'days', '8:00 AM', '2024-05-07T07:59', '2024-05-07T08:00'],
  ['2024-05-01T09:00', 3, 'days', '8:00 AM', '2024-05-07T08:01', '2024-05-10T08:00'],
  ['2024-06-03T10:00', 1, 'weeks', '9:00 PM', '2024-06-06T12:00', '2024-06-10T21:00'], // Monday, seen on Thursday
  ['2024-01-31T09:00', 1, 'months', '8:00 AM', '2024-02-02T12:00', '2024-03-31T08:00'],
  [undefined, 5, 'days', '12:30 PM', '2024-05-05T10:00', '2024-05-05T12:30'],
] as const)(
  'since %s every %i %s at %s: after %s comes %s',
  (createdAt, interval, intervalType, at, now, next) => {
    jest.useFakeTimers({ now: new Date(now) });
    const reminder = { createdAt, repeatInterval: { interval, intervalType }, repeatTime: clock(at) };
    expect(calculateEstimatedReminder(reminder).format('YYYY-MM-DDTHH:mm')).toBe(next);
    jest.useRealTimers();
  },
);
