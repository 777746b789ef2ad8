import type { CalendarSource, DeviceCalendar, NewCalendar, NewCalendarEvent } from '../calendar';
import type { Permission } from '../permission';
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

function find(id: string): NewCalendarEvent & { calendarId: string } {
  const event = calendarEvents.get(id);
  if (!event) throw new Error(`There is no event ${id}`);
  return event;
}

export const getCalendarPermission = async (): Promise<Permission> => phone.permissions.calendar;

export async function requestCalendarPermission(): Promise<Permission> {
  phone.permissions.calendar = phone.answerToRequests;
  return phone.answerToRequests;
}

export const getCalendars = async (): Promise<DeviceCalendar[]> =>
  [...calendars].map(([id, { title, name, source }]) => ({ id, title, name, source }));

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
  return event ? { id, title: event.title } : null;
};

export async function updateCalendarEvent(
  id: string,
  details: { title: string; notes: string },
): Promise<void> {
  calendarEvents.set(id, { ...find(id), ...details });
}

export async function deleteCalendarEvent(id: string): Promise<void> {
  find(id);
  calendarEvents.delete(id);
}
