import type { ReminderWithPeriod } from '@/features/reminders/schemas';
import { calculateEstimatedReminder } from './calculate-estimated-reminder';

const clock = (text: string) => {
  const [time = '', period] = text.split(' ');
  const [hours, minutes] = time.split(':').map(Number);
  return { hours, minutes, period } as ReminderWithPeriod['repeatTime'];
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  {
    created: '2024-05-01T09:00',
    every: 3,
    unit: 'days',
    at: '8:00 AM',
    now: '2024-05-05T10:00',
    next: '2024-05-08T08:00',
  },
  {
    created: '2024-05-01T07:00',
    every: 3,
    unit: 'days',
    at: '8:00 AM',
    now: '2024-05-05T10:00',
    next: '2024-05-07T08:00',
  },
  {
    created: '2024-06-03T10:00',
    every: 2,
    unit: 'weeks',
    at: '9:00 PM',
    now: '2024-06-12T12:00',
    next: '2024-06-19T21:00',
  },
  {
    created: '2024-02-28T09:00',
    every: 2,
    unit: 'months',
    at: '8:00 AM',
    now: '2024-03-29T12:00',
    next: '2024-04-30T08:00',
  }, // one month has passed, though February is shorter
  {
    created: undefined,
    every: 5,
    unit: 'days',
    at: '12:30 AM',
    now: '2024-05-05T10:00',
    next: '2024-05-06T00:30',
  },
  {
    created: undefined,
    every: 5,
    unit: 'days',
    at: '12:30 PM',
    now: '2024-05-05T10:00',
    next: '2024-05-05T12:30',
  },
] as const)(
  'every $every $unit at $at since $created: after $now comes $next',
  ({ created, every, unit, at, now, next }) => {
    jest.setSystemTime(new Date(now));
    const reminder = {
      createdAt: created,
      repeatInterval: { interval: every, intervalType: unit },
      repeatTime: clock(at),
    };
    expect(calculateEstimatedReminder(reminder).format('YYYY-MM-DDTHH:mm')).toBe(next);
  },
);
