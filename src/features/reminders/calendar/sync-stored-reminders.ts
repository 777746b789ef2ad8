import { getState } from '@/core/app-store';
import { onAccountChange } from '@/core/identity/account-change';
import type { ReminderWithPeriod } from '../schemas';
import { selectIsCalendarSyncEnabled } from '../slice';

/** Brings the device calendar in line with the stored reminders. Most people mirror nothing and need no code for it. */
export async function syncStoredRemindersToCalendar(rescheduled?: ReminderWithPeriod[]) {
  if (!selectIsCalendarSyncEnabled(getState())) return;
  const { mirrorStoredReminders } = await import('./mirror');
  await mirrorStoredReminders(rescheduled);
}

onAccountChange({
  async left() {
    const { calendarEvents = {}, isCalendarSyncEnabled } = getState().reminders;
    // While the mirror is on, an event may still be on its way into the calendar.
    if (!isCalendarSyncEnabled && Object.keys(calendarEvents).length === 0) return;
    const { mirrorNextAccount } = await import('./mirror');
    await mirrorNextAccount();
  },
});
