/*
 * Pins down on which calendar days care falls due, when a tick still counts, and how days are
 * gathered into lists and vacation plans. The helpers below build reminders and plants, and a
 * frozen clock supplies the "now" that the tested functions fall back on when none is passed. Most
 * inputs are local times, but the ticks are given in UTC, so those rows need the local zone to be
 * Berlin's. Only the vacation test touches the store, because plant names are looked up there.
 */
import { dispatch } from '@/core/app-store';
import { dayjs } from '@/core/dates';
import { setAllGardenPlants } from '@/features/my-garden/slice';
import { makeStore } from '@/store/make-store';
import type { CareTask, RepeatIntervalOptions } from './constants';
import type { ReminderWithPeriod } from './schemas';
import {
  findNextUpcomingTask,
  getNextTaskDate,
  getTasksForDate,
  getTasksForVacationMode,
  isDone,
  isTaskCompleted,
} from './task-dates';

/**
 * Created at 23:30 local time, so a rule that counted elapsed hours instead of calendar days would
 * land a day off. The id comes from the rule alone, as in "2 days": two reminders with the same
 * rule share it, unless `rest`, which is spread last, overrides it.
 */
const every = (
  interval: number,
  intervalType: RepeatIntervalOptions,
  created: string,
  rest: Partial<ReminderWithPeriod> = {},
) =>
  ({
    _id: `${interval} ${intervalType}`,
    reminderType: 'watering',
    repeatInterval: { interval, intervalType },
    createdAt: new Date(`${created}T23:30`).toISOString(),
    ...rest,
  }) as ReminderWithPeriod;
const plant = (plantId: string, ...reminders: ReminderWithPeriod[]) => ({ plantId, reminders });
const at = (day: string) => new Date(`${day}T09:00`);
/**
 * Passes null through, so "no date" can be compared like any other result. Dates are formatted in
 * local time: local midnight of 6 February in Berlin is still 5 February in UTC.
 */
const day = (date: Date | string | null) => date && dayjs(date).format('YYYY-MM-DD');

// 14 March at 09:00 is "today" throughout. Both `isDone` and `getTasksForDate` treat that day
// differently from others.
beforeEach(() => jest.useFakeTimers({ now: at('2025-03-14') }));
afterEach(() => jest.useRealTimers());

// Clocks change in Berlin on 30 March and 26 October.
it.each([
  [3, 'days', '2025-01-31', ['2025-01-31', '2025-02-03', '2025-02-06', '2025-02-09', '2025-02-12']],
  [2, 'weeks', '2025-01-31', ['2025-01-31', '2025-02-14', '2025-02-28', '2025-03-14', '2025-03-28']],
  [1, 'months', '2025-01-31', ['2025-01-31', '2025-03-31', '2025-05-31', '2025-07-31', '2025-08-31']],
  [2, 'months', '2025-01-31', ['2025-01-31', '2025-03-31', '2025-05-31', '2025-07-31', '2026-01-31']],
  [2, 'days', '2025-03-28', ['2025-03-28', '2025-03-30', '2025-04-01', '2025-04-03', '2025-04-05']],
  [1, 'weeks', '2025-10-19', ['2025-10-19', '2025-10-26', '2025-11-02', '2025-11-09', '2025-11-16']],
] as const)('every %i %s from %s', (interval, unit, created, expected) => {
  const plants = [plant('fern', every(interval, unit, created))];
  const dueDays: string[] = [];
  // The walk starts a week before creation, so a task that fell due too early would show up as a
  // wrong first entry. It also crosses the frozen today, where the reminder stays listed because
  // it has no tick.
  for (let date = dayjs(created).subtract(7, 'day'); dueDays.length < 5; date = date.add(1, 'day')) {
    if (getTasksForDate(plants, date.toDate()).length > 0) dueDays.push(date.format('YYYY-MM-DD'));
  }
  expect(dueDays).toEqual(expected);
});

it.each([
  [3, 'days', '2025-01-31', '2025-02-04', '2025-02-06'],
  [3, 'days', '2025-01-31', '2025-01-20', '2025-01-31'],
  [2, 'weeks', '2025-01-31', '2025-03-28', '2025-04-11'],
  [1, 'months', '2025-01-31', '2025-03-31', '2025-05-31'], // April has no 31st
  [1, 'months', '2025-01-31', '2025-02-10', '2025-03-31'],
  [1, 'months', '2024-01-31', '2024-01-31', '2024-03-31'],
] as const)('every %i %s from %s: after %s comes %s', (interval, unit, created, start, next) => {
  // The search starts on the day after `start`, so a day that is itself due is passed over. For 3
  // days from 31 January, asked on 4 February, 5 days have gone by on the 5th; that rounds up to 2
  // cycles, or 6 days, giving 6 February.
  expect(day(getNextTaskDate(every(interval, unit, created), at(start)))).toBe(next);
});

it('has no next date without an interval', () => {
  const reminder = { createdAt: '2025-01-31', repeatInterval: undefined } as unknown as ReminderWithPeriod;
  expect(getNextTaskDate(reminder)).toBeNull();
});

// In Berlin the 14th begins at 23:00 UTC.
it.each([
  [1, 'days', '2025-03-01', '2025-03-13T23:01:00Z', true],
  [1, 'days', '2025-03-01', '2025-03-13T22:59:00Z', false],
  [3, 'days', '2025-03-11', '2025-03-12T22:59:00Z', false], // due on the 14th
  [1, 'weeks', '2025-03-10', '2025-03-10T08:00:00Z', true],
  [1, 'weeks', '2025-03-07', '2025-03-13T08:00:00Z', false],
  [1, 'months', '2025-01-31', '2025-01-31T08:00:00Z', true], // February has no 31st
  [1, 'months', '2025-01-14', '2025-02-14T08:00:00Z', false],
] as const)('every %i %s from %s, ticked off at %s, counts as done on 14 March: %s', (...row) => {
  const [interval, unit, created, lastCompletedAt, done] = row;
  // The search for the next due day starts the day after the tick, and the tick counts while that
  // day is still ahead. The weekly task from 10 March, ticked that same day, is next due on the
  // 17th, so it is done on the 14th.
  expect(isDone(every(interval, unit, created, { lastCompletedAt }))).toBe(done);
});

it('leaves out today, and only today, a plant that has had all its care', () => {
  const done = every(1, 'days', '2025-03-10', { lastCompletedAt: '2025-03-14T08:00:00Z' });
  const open = every(2, 'days', '2025-03-10');
  // On the 14th both rules fall due. One open task is enough to keep "half" in the list, while
  // "ready" has nothing left to do.
  const plants = [plant('ready', done), plant('half', done, open)];
  const listed = (date: string) => getTasksForDate(plants, at(date)).map(({ task }) => task.plantId);
  expect(listed('2025-03-14')).toEqual(['half']);
  // Ticks are ignored on other days, so the daily task brings both plants back, although the
  // two-day one next falls due on the 16th.
  expect(listed('2025-03-15')).toEqual(['ready', 'half']);
  // The reminder just ticked is recognised by its id, since its own data carries no tick yet. In
  // the next line the three-day one is due today and still open, so the plant isn't finished.
  expect(isTaskCompleted([done, open], open._id!)).toBe(true);
  expect(isTaskCompleted([every(3, 'days', '2025-03-14'), open], open._id!)).toBe(false);
});

it('looks up to 30 days ahead for the next task', () => {
  const next = (interval: number) =>
    day(findNextUpcomingTask([plant('fern', every(interval, 'days', '2025-03-14'))]));
  // The limit is exclusive and counted from tomorrow: 15 March plus 30 days is 14 April. A task
  // due on 13 April is found, one due on the 14th is not.
  expect([next(3), next(30), next(31)]).toEqual(['2025-03-17', '2025-04-13', null]);
  expect(findNextUpcomingTask([])).toBeNull();
});

it('plans a vacation day by day', () => {
  makeStore();
  const named = (_id: string, name: string) => ({ _id, name, strapiKey: _id, updatedAt: '' });
  // The planner reads names from the store, so the store must be made and filled before the first
  // plan.
  dispatch(setAllGardenPlants([named('fern', 'Fern'), named('ivy', 'Ivy')] as never));
  const cared = (reminderType: CareTask) => ({ reminderType });
  // "gone" has no entry in the store. Its care still appears in the plan, but with an empty list
  // of names.
  const plants = [
    plant('fern', every(3, 'days', '2025-03-10')),
    plant('ivy', every(2, 'days', '2025-03-10', cared('misting')), every(1, 'weeks', '2025-03-10')),
    plant('gone', every(7, 'days', '2025-03-10', cared('cutting'))),
  ];
  const plan = (first: string, last: string) =>
    getTasksForVacationMode(plants, at(first), at(last)).map(({ date, reminders }) => [
      day(date),
      ...reminders.map(({ reminder, plantNames }) => `${reminder}: ${plantNames.join(', ')}`),
    ]);
  // Nothing falls due on the 15th, so that day is missing rather than empty. Within a day the
  // kinds follow the order of the plants: on the 16th Fern's watering comes before Ivy's misting.
  expect(plan('2025-03-14', '2025-03-17')).toEqual([
    ['2025-03-14', 'misting: Ivy'],
    ['2025-03-16', 'watering: Fern', 'misting: Ivy'],
    ['2025-03-17', 'watering: Ivy', 'cutting: '],
  ]);
  // With the last day before the first, the loop over the days never runs.
  expect(plan('2025-03-17', '2025-03-14')).toEqual([]);
});
