import { showAlert } from './alert';
import { keep, readKept } from './browser/kept-text';
import { getPhoneAnswers } from './browser/phone-answers';
import { record } from './browser/recorder';
import type { CalendarSource, DeviceCalendar, NewCalendar, NewCalendarEvent } from './calendar-types';
import type { Permission } from './permission';

export type * from './calendar-types';

/**
 * A browser has no device calendar: asked for one, it says no. The local services can give it one, which this browser
 * then keeps, so that its events outlive a reload as they do on a phone.
 */
type KeptCalendar = {
  hasAgreed?: boolean;
  calendars: DeviceCalendar[];
  events: { id: string; title: string }[];
};

const STORED_AS = 'verdlet.calendar';

const read = (): KeptCalendar => ({
  calendars: [],
  events: [],
  ...JSON.parse(readKept(STORED_AS) ?? '{}'),
});
const write = (changes: Partial<KeptCalendar>) => keep(STORED_AS, JSON.stringify({ ...read(), ...changes }));

async function getScript() {
  const script = getPhoneAnswers().calendar;
  if (!script) throw new Error('A browser has no device calendar');
  await new Promise((resolve) => setTimeout(resolve, script.delayMs ?? 0));
  return script;
}

export async function getCalendarPermission(): Promise<Permission> {
  const { permission = 'undetermined' } = getPhoneAnswers().calendar ?? { permission: 'denied' };
  const granted = permission === 'granted' || (permission === 'undetermined' && read().hasAgreed === true);
  return { granted, canAskAgain: permission !== 'denied' };
}

/** The scripted user agrees, unless the phone no longer asks. */
export async function requestCalendarPermission(): Promise<Permission> {
  if (!getPhoneAnswers().calendar) {
    showAlert('No Calendar', 'A browser has none. On a phone, your reminders go into its calendar.');
    // Not refused for good: no settings of a browser would help.
    return { granted: false, canAskAgain: true };
  }
  write({ hasAgreed: true });
  return getCalendarPermission();
}

export async function getCalendars(): Promise<DeviceCalendar[]> {
  await getScript();
  return read().calendars;
}

/** In a browser, nobody but the application has a calendar. */
export async function findAppCalendar(): Promise<string | undefined> {
  const [calendar] = await getCalendars();
  return calendar?.id;
}

export async function getDefaultCalendarSource(): Promise<CalendarSource> {
  await getScript();
  return { name: 'Browser', type: 'LOCAL', isLocalAccount: true };
}

export async function createCalendar({ title, name, source }: NewCalendar): Promise<string> {
  await getScript();
  const id = crypto.randomUUID();
  write({ calendars: [...read().calendars, { id, title, name, source }] });
  return id;
}

export async function createCalendarEvent(calendarId: string, event: NewCalendarEvent): Promise<string> {
  await getScript();
  const id = crypto.randomUUID();
  write({ events: [...read().events, { id, title: event.title }] });
  record('calendar', 'create_event', { id, calendarId, ...event });
  return id;
}

export async function getCalendarEvent(id: string): Promise<{ id: string; title: string } | null> {
  const { deletedEvents = [] } = await getScript();
  return (!deletedEvents.includes(id) && read().events.find((event) => event.id === id)) || null;
}

export async function updateCalendarEvent(
  id: string,
  details: { title: string; notes: string },
): Promise<void> {
  if (!(await getCalendarEvent(id))) return;
  const { title } = details;
  write({ events: read().events.map((event) => (event.id === id ? { id, title } : event)) });
  record('calendar', 'update_event', { id, ...details });
}

export async function deleteCalendarEvent(id: string): Promise<void> {
  if (!(await getCalendarEvent(id))) return;
  write({ events: read().events.filter((event) => event.id !== id) });
  record('calendar', 'delete_event', { id });
}
