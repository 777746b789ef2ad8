import { useRef, useState } from 'react';
import { t } from '@/core/translations';
import { useToastMessage } from '@/core/use-toast-message';
import { useCompleteReminderMutation, useUpdateReminderMutation } from '@/features/reminders/endpoints';
import type { ReminderWithPeriod } from '@/features/reminders/schemas';

/** Marks reminders of one garden plant done. `failures` counts what the server refused, so that ticks can be taken back. */
export function useCompleteReminder(plantId?: string | null) {
  const { showToast } = useToastMessage();
  const [complete] = useCompleteReminderMutation();
  const [update] = useUpdateReminderMutation();
  const underWay = useRef(new Set<string>());
  const [failures, setFailures] = useState(0);

  const handleCompleteTask = async (reminder: ReminderWithPeriod) => {
    const { _id: reminderId, reminderType, lastCompletedAt } = reminder;
    if (lastCompletedAt || !plantId || !reminderId || !reminderType) return;
    // The stored reminder turns completed only with the last answer; a second press before would count twice.
    if (underWay.current.has(reminderId)) return;
    underWay.current.add(reminderId);
    const now = new Date().toISOString().replace(/\.\d+/, '');
    try {
      await complete({ plantId, reminderType }).unwrap();
      await update({ ...reminder, reminderId, plantId, lastCompletedAt: now }).unwrap();
    } catch (error) {
      console.error('Failed to complete and update reminder:', error);
      showToast({ message: t('common:errors.somethingWentWrong'), variant: 'error' });
      setFailures((count) => count + 1);
    }
    underWay.current.delete(reminderId);
  };

  return { handleCompleteTask, failures };
}
