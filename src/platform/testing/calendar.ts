import type { CalendarSource, DeviceCalendar, NewCalendar, NewCalendarEvent } from '../calendar';
import type { Permission } from '../permission';
import { application } from './application';
import { onReset, phone } from './phone';

export type { CalendarSource, DeviceCalendar, NewCalendar, NewCalendarEvent };

/** What is in the device calendar, by id. */
export const calendars = new Map<string, NewCalendar>();
export const calendarEvents = new Map<string, NewCalendarEvent & { calendarId: string }>();
let lastId = 0;

onReset(() => {
  calendars.clear();
  calendarEvents.clear();
  lastId = 0;
});

const nextId = (kind: string) => {
  lastId += 1;
  return `${kind}-${lastId}`;
};

export const getCalendarPermission = async (): Promise<Permission> => phone.permissions.calendar;

export async function requestCalendarPermission(): Promise<Permission> {
  phone.permissions.calendar = phone.answerToRequests;
  return phone.answerToRequests;
}

export const getCalendars = async (): Promise<DeviceCalendar[]> =>
  [...calendars].map(([id, { title, name, source }]) => ({ id, title, name, source }));

export const findAppCalendar = async (): Promise<string | undefined> =>
  [...calendars].find(([, { title }]) => title === application.name)?.[0];

export const getDefaultCalendarSource = async (): Promise<CalendarSource> => ({
  name: 'Phone',
  type: 'local',
});

export async function createCalendar(calendar: NewCalendar): Promise<string> {
  const id = nextId('calendar');
  calendars.set(id, calendar);
  return id;
}

export async function createCalendarEvent(calendarId: string, event: NewCalendarEvent): Promise<string> {
  const id = nextId('event');
  calendarEvents.set(id, { ...event, calendarId });
  return id;
}

export const getCalendarEvent = async (id: string): Promise<{ id: string; title: string } | null> => {
  const event = calendarEvents.get(id);
  return event && event.calendarId === (await findAppCalendar()) ? { id, title: event.title } : null;
};

export async function updateCalendarEvent(
  id: string,
  details: { title: string; notes: string },
): Promise<void> {
  const event = calendarEvents.get(id);
  if (event && (await getCalendarEvent(id))) calendarEvents.set(id, { ...event, ...details });
}

export async function deleteCalendarEvent(id: string): Promise<void> {
  if (await getCalendarEvent(id)) calendarEvents.delete(id);
}
