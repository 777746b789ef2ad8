import { colorTokens } from '@/design-system/tokens';
import { application } from '@/platform/application';
import {
  type CalendarSource,
  createCalendar,
  getCalendars,
  getDefaultCalendarSource as getSystemCalendarSource,
} from '@/platform/calendar';
import { isiOS } from '@/platform/os';

const CALENDAR_DEFAULTS = {
  title: application.name,
  name: application.name,
  ownerAccount: application.name,
  color: colorTokens.primary.default,
};

/** The id of the calendar that the application owns on this device; it is created on first use. */
export async function initializeCalendar(): Promise<string> {
  const calendar = await getCalendar();
  return calendar?.id ?? createCalendar({ ...CALENDAR_DEFAULTS, source: await getDefaultCalendarSource() });
}

async function getCalendar() {
  const calendars = await getCalendars().catch(() => []);
  return calendars.find(
    ({ title, name }) => title === CALENDAR_DEFAULTS.title || name === CALENDAR_DEFAULTS.name,
  );
}

async function getDefaultCalendarSource(): Promise<CalendarSource> {
  if (isiOS) return getSystemCalendarSource();
  const calendars = await getCalendars();
  const local = calendars.find(({ source }) => source.isLocalAccount)?.source;
  return local ?? { type: 'LOCAL', isLocalAccount: true, name: CALENDAR_DEFAULTS.name };
}
