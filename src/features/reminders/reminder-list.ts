import { shallowEqual } from 'react-redux';
import type { CareReminder } from './calendar/care-event';
import { convertTo12HourFormat } from './repeat-time';
import type { PlantRemindersWithPeriod, Reminder, ReminderWithPeriod } from './schemas';

/** The server speaks the 24-hour form; the device stores and shows the other. */
export const toDeviceForm = (reminder: Reminder): ReminderWithPeriod => ({
  ...reminder,
  repeatTime: convertTo12HourFormat(reminder.repeatTime.hours, reminder.repeatTime.minutes),
});

const hasId = (id?: string | null) => (reminder: ReminderWithPeriod) => Boolean(id) && reminder._id === id;

export const findReminder = (plants: PlantRemindersWithPeriod[], id?: string | null) =>
  plants.flatMap(({ reminders }) => reminders).find(hasId(id));

export const remindersOf = (plants: PlantRemindersWithPeriod[], id?: string | null) =>
  plants.find(({ plantId }) => plantId === id)?.reminders ?? [];

const describeCall = ({ plantId, reminderType, createdAt, repeatInterval, repeatTime }: CareReminder) => ({
  plantId,
  reminderType,
  createdAt,
  ...repeatInterval,
  ...repeatTime,
});

/** Whether both call for the same care of the same plant on the same days, at the same time. */
export const isSameCall = (one: CareReminder, other: CareReminder) =>
  shallowEqual(describeCall(one), describeCall(other));

/** Care that now calls at other times than before, also when its reminder was deleted and set up again. */
export const findRescheduled = (before: PlantRemindersWithPeriod[], now: PlantRemindersWithPeriod[]) =>
  now
    .flatMap(({ reminders }) => reminders)
    .filter((reminder) =>
      remindersOf(before, reminder.plantId).some(
        (known) => known.reminderType === reminder.reminderType && !isSameCall(known, reminder),
      ),
    );

/** Puts a reminder in its old place, or last of its plant where it is new there. */
export function storeReminder(plants: PlantRemindersWithPeriod[], reminder: ReminderWithPeriod) {
  const { _id, plantId } = reminder;
  const known = findReminder(plants, _id);
  const kept = known?.plantId === plantId ? plants : removeReminder(plants, _id);
  const entry = kept.find((plant) => plant.plantId === plantId);
  if (!entry) return [...kept, { plantId, reminders: [reminder] }];

  const reminders = entry.reminders.includes(known!)
    ? entry.reminders.map((other) => (other === known ? reminder : other))
    : [...entry.reminders, reminder];
  return kept.map((plant) => (plant === entry ? { plantId, reminders } : plant));
}

/** A plant that loses its last reminder leaves the list. */
export const removeReminder = (plants: PlantRemindersWithPeriod[], id?: string) =>
  plants
    .map((plant) => ({ ...plant, reminders: plant.reminders.filter((known) => !hasId(id)(known)) }))
    .filter(({ reminders }) => reminders.length > 0);
