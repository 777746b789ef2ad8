import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { playHaptic } from '@/platform/haptics';
import { selectIsCalendarSyncEnabled, setCalendarSyncEnabled } from '../slice';
import { CalendarToggle } from './calendar-toggle';
import { mirrorStoredReminders, toggleCalendarSyncOff, toggleCalendarSyncOn } from './mirror';

/** Turns the mirror of reminders in the device calendar on and off. */
export function CalendarReminderToggle() {
  const isEnabled = useAppSelector(selectIsCalendarSyncEnabled);
  const dispatch = useAppDispatch();
  const [isBusy, setIsBusy] = useState(false);

  const run = async (toggle: () => Promise<boolean>) => {
    void playHaptic('medium');
    setIsBusy(true);
    const isDone = await toggle();
    setIsBusy(false);
    if (!isDone) showToast({ message: t('calendarSync:syncFailed'), variant: 'error' });
  };

  return (
    <CalendarToggle
      isEnabled={isEnabled}
      disabled={isBusy}
      onToggleOn={() => run(toggleCalendarSyncOn)}
      onToggleOff={() => run(toggleCalendarSyncOff)}
      onPermissionRevoked={() => dispatch(setCalendarSyncEnabled(false))}
      onActiveWithPermission={() => void mirrorStoredReminders().catch(() => {})}
    />
  );
}
