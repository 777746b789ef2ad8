import {
  AlarmMethod,
  CalendarAccessLevel,
  createCalendar as createDeviceCalendar,
  EntityTypes,
  ExpoCalendar,
  ExpoCalendarEvent,
  type Frequency,
  getCalendarPermissions,
  getDefaultCalendarSync,
  getCalendars as getDeviceCalendars,
  requestCalendarPermissions,
} from 'expo-calendar';
import { application } from './application';
import type { CalendarSource, DeviceCalendar, NewCalendar, NewCalendarEvent } from './calendar-types';
import { isAndroid } from './os';
import type { Permission } from './permission';

export type * from './calendar-types';

export const getCalendarPermission = (): Promise<Permission> => getCalendarPermissions();
export const requestCalendarPermission = (): Promise<Permission> => requestCalendarPermissions();

export function getCalendars(): Promise<DeviceCalendar[]> {
  return getDeviceCalendars(EntityTypes.EVENT);
}

/** The id of the calendar that the application owns on this device, once it has one. */
export async function findAppCalendar(): Promise<string | undefined> {
  const isOwn = (name?: string | null) => name === application.name;
  const calendars = await getCalendars();
  return calendars.find(({ title, name }) => isOwn(title) || isOwn(name))?.id;
}

/** Where iOS keeps new calendars. Android has no such place. */
export async function getDefaultCalendarSource(): Promise<CalendarSource> {
  return getDefaultCalendarSync().source;
}

/** Creates a calendar that the application owns and returns its id. */
export async function createCalendar({ ownerAccount, source, ...details }: NewCalendar): Promise<string> {
  const { id } = await createDeviceCalendar({
    ...details,
    entityType: EntityTypes.EVENT,
    ...(isAndroid
      ? { source, ownerAccount, accessLevel: CalendarAccessLevel.OWNER }
      : { sourceId: source.id }),
  });
  return id;
}

export async function createCalendarEvent(calendarId: string, event: NewCalendarEvent): Promise<string> {
  const { recurrence, alarmOffset, ...details } = event;
  const calendar = await ExpoCalendar.get(calendarId);
  const { id } = await calendar.createEvent({
    ...details,
    recurrenceRule: { ...recurrence, frequency: recurrence.frequency as Frequency },
    // Android rings for this kind only, and not for the default one (`CalendarAlarmManager`).
    alarms: [{ relativeOffset: alarmOffset, method: AlarmMethod.ALERT }],
  });
  return id;
}

/**
 * The event, or null when it isn't in the application's own calendar: the user may have deleted it, and on a phone that
 * was set up from a backup its id may be that of one of the user's own.
 */
export async function getCalendarEvent(id: string): Promise<ExpoCalendarEvent | null> {
  try {
    const event = await ExpoCalendarEvent.get(id);
    return event.calendarId === (await findAppCalendar()) ? event : null;
  } catch (error) {
    // Android has no such event, which the library's `get` doesn't expect.
    if (error instanceof TypeError) return null;
    throw error;
  }
}

/** Changes this and all later occurrences. */
export async function updateCalendarEvent(
  id: string,
  details: { title: string; notes: string },
): Promise<void> {
  const event = await getCalendarEvent(id);
  await event?.getOccurrenceSync({ futureEvents: true }).update(details);
}

/** Deletes this and all later occurrences, unless it has gone already. */
export async function deleteCalendarEvent(id: string): Promise<void> {
  const event = await getCalendarEvent(id);
  await event?.getOccurrenceSync({ futureEvents: true }).delete();
}
