import { getState } from '@/core/app-store';
import { selectIsCalendarSyncEnabled } from '../slice';

/** Brings the device calendar in line with the stored reminders. Most people mirror nothing and need no code for it. */
export async function syncStoredRemindersToCalendar() {
  if (!selectIsCalendarSyncEnabled(getState())) return;
  const { mirrorStoredReminders } = await import('./mirror');
  await mirrorStoredReminders();
}
