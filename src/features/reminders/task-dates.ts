import { getState } from '@/core/app-store';
import { type Dayjs, dayjs } from '@/core/dates';
import type { CareTask } from './constants';
import type { PlantRemindersWithPeriod, ReminderWithPeriod } from './schemas';

export type Recurrence = Pick<ReminderWithPeriod, 'createdAt' | 'repeatInterval'>;

/** What one plant needs on one day. */
export type TaskOccurrence = { task: PlantRemindersWithPeriod; reminders: ReminderWithPeriod[]; date: Date };

/** What all plants need on one day of a vacation. */
export type VacationDaySchedule = { date: Date; reminders: { reminder: CareTask; plantNames: string[] }[] };

const DAYS_AHEAD = 30;

/** Days are counted on the calendar: where the clock changes, they are not 24 hours long. */
const dayNumber = (day: Dayjs) => Date.UTC(day.year(), day.month(), day.date()) / 86_400_000;
const monthNumber = (day: Dayjs) => day.year() * 12 + day.month();
const dayAfter = (day: Dayjs, count: number) => day.add(count, 'day').startOf('day');

/**
 * The first day on which the care falls due, `day` itself included. A reminder begins on the day it was created, and
 * skips months that lack that day.
 */
export function findDueDay({ createdAt, repeatInterval }: Recurrence, day: Dayjs): Dayjs {
  const created = dayjs(createdAt).startOf('day');
  const days = dayNumber(day) - dayNumber(created);
  if (days <= 0) return created;
  const { intervalType } = repeatInterval;
  // With one of 0 there would be no next day to find.
  const interval = Math.max(repeatInterval.interval, 1);
  if (intervalType !== 'months') {
    const cycle = intervalType === 'weeks' ? 7 * interval : interval;
    return dayAfter(created, Math.ceil(days / cycle) * cycle);
  }
  const months = monthNumber(day) - monthNumber(created);
  for (let count = Math.ceil(months / interval); ; count++) {
    const month = created.startOf('month').add(count * interval, 'month');
    const isSkipped = month.daysInMonth() < created.date();
    const due = month.date(created.date());
    if (!isSkipped && !due.isBefore(day, 'day')) return due;
  }
}

export const isDue = (reminder: Recurrence, day: Dayjs) => findDueDay(reminder, day).isSame(day, 'day');

/** A tick counts until the care falls due again, whether or not the server could be asked since. */
export function isDone(reminder: ReminderWithPeriod, now = new Date()): boolean {
  const { lastCompletedAt } = reminder;
  return Boolean(lastCompletedAt) && findDueDay(reminder, dayAfter(dayjs(lastCompletedAt), 1)).isAfter(now);
}

/** The plants that need something on this day. Today, those that have had it all are left out, except for `kept`. */
export function getTasksForDate(
  plants: PlantRemindersWithPeriod[],
  date: Date,
  now = new Date(),
  kept: string[] = [],
): TaskOccurrence[] {
  const day = dayjs(date);
  const isToday = day.isSame(now, 'day');
  const isShown = (reminder: ReminderWithPeriod) =>
    !isToday || kept.includes(reminder.plantId) || !isDone(reminder, now);
  return plants
    .map((task) => ({ task, reminders: task.reminders.filter((reminder) => isDue(reminder, day)), date }))
    .filter(({ reminders }) => reminders.some(isShown));
}

/** The first day after this one on which the care falls due, as the ISO text of its first moment. */
export function getNextTaskDate(reminder: Recurrence, day: Date = new Date()): string | null {
  if (!reminder.repeatInterval) return null;
  return findDueDay(reminder, dayAfter(dayjs(day), 1)).toISOString();
}

/** Whether one plant's tasks of today are all done, now that this one is. */
export const isTaskCompleted = (reminders: ReminderWithPeriod[], completedId?: string) =>
  reminders.every((reminder) => reminder._id === completedId || isDone(reminder));

/** The first day after today on which a plant needs something, at most 30 days ahead. */
export function findNextUpcomingTask(plants: PlantRemindersWithPeriod[], now = new Date()): Date | null {
  const tomorrow = dayAfter(dayjs(now), 1);
  const days = plants
    .flatMap(({ reminders }) => reminders.map((reminder) => findDueDay(reminder, tomorrow).valueOf()))
    .filter((day) => day < dayAfter(tomorrow, DAYS_AHEAD).valueOf());
  return days.length > 0 ? new Date(Math.min(...days)) : null;
}

/** The days from first to last on which plants need something, and which plants need what. */
export function getTasksForVacationMode(
  plants: PlantRemindersWithPeriod[],
  first: Date,
  last: Date,
): VacationDaySchedule[] {
  const names = new Map(getState().myGarden.allGardenPlants.map(({ _id, name }) => [_id, name]));
  const schedule: VacationDaySchedule[] = [];
  for (let day = dayjs(first).startOf('day'); !day.isAfter(last, 'day'); day = dayAfter(day, 1)) {
    const plantNames = new Map<CareTask, string[]>();
    for (const { task, reminders } of getTasksForDate(plants, day.toDate())) {
      const name = names.get(task.plantId);
      for (const { reminderType } of reminders) {
        const known = plantNames.get(reminderType) ?? [];
        plantNames.set(reminderType, name === undefined ? known : [...known, name]);
      }
    }
    if (plantNames.size > 0) {
      const reminders = [...plantNames].map(([reminder, names]) => ({ reminder, plantNames: names }));
      schedule.push({ date: day.toDate(), reminders });
    }
  }
  return schedule;
}
