/*
 * Connects the reminder switch to the push service. A turn of the switch is logged under its new
 * state and then handed to the parent; nothing is kept here. The two permission functions go to
 * the switch as callbacks.
 */
import { logEvent } from '@/analytics/log-event';
import { ReminderSwitch } from '@/components';
import { promptSettingsAlert } from '@/core/prompt-settings-alert';
import { t } from '@/core/translations';
import { canRequestPushPermission, getPushPermission, requestPushPermission } from '@/platform/push';
import { waitForOneSignalInitialization } from '../push/push-notifications';

type AutoRemindersProps = { defaultValue: boolean; onToggle: (isOn: boolean) => void };

/** Whether the push service reminds of the task, too. */
export function AutoReminders({ defaultValue, onToggle }: AutoRemindersProps) {
  const toggle = (isOn: boolean) => {
    logEvent(isOn ? 'btn_tasks_auto_reminder_enabled' : 'btn_tasks_auto_reminder_disabled');
    onToggle(isOn);
  };
  return (
    <ReminderSwitch
      title={t('myGarden:tasks.createTask.autoReminders')}
      description={t('myGarden:tasks.createTask.autoRemindersDescription')}
      defaultValue={defaultValue}
      onToggle={toggle}
      checkPermission={checkPermission}
      requestPermission={requestPermission}
    />
  );
}

async function checkPermission() {
  // Until the service has started, it permits nothing.
  await waitForOneSignalInitialization();
  return getPushPermission();
}

/**
 * Asks through the system only while that is still possible. Otherwise it points to the settings
 * and answers false at once, without waiting for what the user changes there.
 */
async function requestPermission() {
  if (await canRequestPushPermission()) return requestPushPermission(true);
  promptSettingsAlert(t('notifications:description'));
  return false;
}
