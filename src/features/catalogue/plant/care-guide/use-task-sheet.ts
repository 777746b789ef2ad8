import { useRef, useState } from 'react';
import { logEvent } from '@/analytics/log-event';
import type { SheetHandle } from '@/components';
import { useAppDispatch } from '@/core/hooks';
import type { CareTask } from '@/features/reminders/constants';
import type { ReminderWithPeriod } from '@/features/reminders/schemas';
import { resetReminders, setReminderTaskPlant, setReminderType } from '@/features/reminders/slice';
import type { PlantDetailContent } from '../schemas';

/** Opens the reminder sheet for this plant: on one of its reminders, or for a new one. */
export function useTaskSheet({ gardenPlant, images }: Pick<PlantDetailContent, 'gardenPlant' | 'images'>) {
  const dispatch = useAppDispatch();
  const sheetRef = useRef<SheetHandle>(null);
  const [selectedReminderId, setSelectedReminderId] = useState<string | null>(null);
  const forgetTask = () => {
    dispatch(resetReminders());
    setSelectedReminderId(null);
  };

  return {
    sheetRef,
    selectedReminderId,
    handleEditTask({ _id }: ReminderWithPeriod) {
      if (!_id) return console.error('Reminder ID is null');
      setSelectedReminderId(_id);
      sheetRef.current?.show();
      logEvent('lnd_tasks_edit_reminder');
    },
    handleAddTask(care: CareTask) {
      const { plantId, plantName } = gardenPlant ?? {};
      // The sheet may be about to open with another task, pressed a moment ago.
      forgetTask();
      dispatch(setReminderTaskPlant({ id: plantId ?? '0', name: plantName, imageUrl: images[0] }));
      dispatch(setReminderType(care));
      sheetRef.current?.show();
      logEvent('lnd_tasks_create_task');
    },
    handleCreateTaskSheetClose: forgetTask,
  };
}
