import { dayjs } from '@/core/dates';
import type { NewCalendarEvent } from '@/platform/calendar';
import type { CareTask } from '../constants';
import { convertTo24Hour } from '../repeat-time';
import type { ReminderWithPeriod } from '../schemas';

export type CareReminder = Pick<
  ReminderWithPeriod,
  'plantId' | 'reminderType' | 'createdAt' | 'repeatTime' | 'repeatInterval'
>;

const EVENT_DURATION_MINUTES = 10;
const EVENT_ALARM_OFFSET = -10;
const FREQUENCY_MAP = { days: 'daily', weeks: 'weekly', months: 'monthly' } as const;

/** "Monstera - Watering"; nothing for a plant without a name. */
export function getEventTitle(plantName: string | undefined, care: CareTask): string | null {
  const name = plantName?.trim();
  return name ? `${name} - ${care.charAt(0).toUpperCase()}${care.slice(1)}` : null;
}

export const getEventNotes = (plantName: string, care: CareTask) =>
  `Created by Verdlet for ${plantName} - ${care} reminder`;

/** The calendar repeats the event from the day on which the reminder was created, as the task list does. */
export function toCalendarEvent(reminder: CareReminder, title: string, plantName: string): NewCalendarEvent {
  const { reminderType, createdAt, repeatTime, repeatInterval } = reminder;
  const { hours, minutes } = convertTo24Hour(repeatTime);
  const start = dayjs(createdAt).startOf('day').hour(hours).minute(minutes);
  return {
    title,
    notes: getEventNotes(plantName, reminderType),
    startDate: start.toDate(),
    endDate: start.add(EVENT_DURATION_MINUTES, 'minute').toDate(),
    recurrence: {
      frequency: FREQUENCY_MAP[repeatInterval.intervalType],
      interval: repeatInterval.interval,
    },
    alarmOffset: EVENT_ALARM_OFFSET,
  };
}
