import type { CalendarSource, DeviceCalendar, NewCalendar, NewCalendarEvent } from './calendar-types';
import type { Permission } from './permission';

export type * from './calendar-types';

// A browser has no device calendar, so the answer is always no.
const NOT_AVAILABLE: Permission = { granted: false, canAskAgain: false };

async function refuse(): Promise<never> {
  throw new Error('A browser has no device calendar');
}

export const getCalendarPermission = async (): Promise<Permission> => NOT_AVAILABLE;
export const requestCalendarPermission = async (): Promise<Permission> => NOT_AVAILABLE;
export const getCalendars = async (): Promise<DeviceCalendar[]> => [];
export const getDefaultCalendarSource: () => Promise<CalendarSource> = refuse;
export const createCalendar: (calendar: NewCalendar) => Promise<string> = refuse;
export const createCalendarEvent: (calendarId: string, event: NewCalendarEvent) => Promise<string> = refuse;

export const getCalendarEvent = async (_id: string): Promise<{ id: string; title: string } | null> => null;

export const updateCalendarEvent: (id: string, details: { title: string; notes: string }) => Promise<void> =
  refuse;

export const deleteCalendarEvent: (id: string) => Promise<void> = refuse;
