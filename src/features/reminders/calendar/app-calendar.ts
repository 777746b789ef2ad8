import { dispatch } from '@/core/app-store';
import { colorTokens } from '@/design-system/tokens';
import { application } from '@/platform/application';
import {
  type CalendarSource,
  createCalendar,
  findAppCalendar,
  getCalendars,
  getDefaultCalendarSource as getSystemCalendarSource,
} from '@/platform/calendar';
import { isiOS } from '@/platform/os';
import { clearCalendarEvents } from '../slice';

const CALENDAR_DEFAULTS = {
  title: application.name,
  name: application.name,
  ownerAccount: application.name,
  color: colorTokens.primary.default,
};

/** The id of the calendar that the application owns on this device; it is created on first use. */
export async function initializeCalendar(): Promise<string> {
  const known = await findAppCalendar();
  if (known) return known;
  const id = await createCalendar({ ...CALENDAR_DEFAULTS, source: await getDefaultCalendarSource() });
  // What is known of events by now is of an earlier calendar, maybe on the phone whose backup was restored here.
  dispatch(clearCalendarEvents());
  return id;
}

async function getDefaultCalendarSource(): Promise<CalendarSource> {
  if (isiOS) return getSystemCalendarSource();
  const calendars = await getCalendars();
  const local = calendars.find(({ source }) => source.isLocalAccount)?.source;
  return local ?? { type: 'LOCAL', isLocalAccount: true, name: CALENDAR_DEFAULTS.name };
}
