import { router, useIsFocused } from 'expo-router';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { logEvent } from '@/analytics/log-event';
import type { SheetHandle } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { hasFailed } from '@/core/query-errors';
import { showFailure } from '@/core/show-failure';
import { selectMyGarden } from '@/features/my-garden/slice';
import {
  useCreateReminderMutation,
  useDeleteReminderMutation,
  useUpdateReminderMutation,
} from '../endpoints';
import { findReminder, remindersOf } from '../reminder-list';
import {
  selectReminders,
  setReminderRepeatInterval,
  setReminderRepeatTime,
  setReminderTaskPlant,
  setReminderType,
} from '../slice';
import type { Recurrence } from '../task-dates';

export type CreateTaskModalProps = {
  sheetRef: RefObject<SheetHandle | null>;
  /** The reminder to edit; without one the sheet composes a new one. */
  selectedReminderId?: string | null;
  /** Told once the sheet has gone for good; the way to the list of plants and back is one opening. */
  onDismiss?: () => void;
  /** Told once it is saved, by a sheet that was still open. */
  onSubmitCompleted?: (task: Recurrence) => void;
};

export function useCreateTask({
  sheetRef,
  selectedReminderId = null,
  onDismiss,
  onSubmitCompleted,
}: CreateTaskModalProps) {
  const { reminders, currentReminderData, selectedPlantForTask } = useAppSelector(selectReminders);
  const { repeatInterval, repeatTime } = currentReminderData;
  const [autoRemindersEnabled, setAutoRemindersEnabled] = useState(false);
  /** What the server is asked to do, until it has failed or the sheet has gone. */
  const [pending, setPending] = useState<'save' | 'delete' | null>(null);
  const [createReminder] = useCreateReminderMutation();
  const [updateReminder] = useUpdateReminderMutation();
  const [deleteReminder] = useDeleteReminderMutation();
  useLoadedReminder(selectedReminderId, setAutoRemindersEnabled);

  const dismiss = () => {
    setAutoRemindersEnabled(false);
    onDismiss?.();
  };
  const { choosePlant, handleDismiss } = usePlantChoice(sheetRef, dismiss);

  // A plant has one reminder of each kind. A kind chosen before the plant may turn out to be taken.
  const isTaken = remindersOf(reminders, selectedPlantForTask?.id).some(
    ({ _id, reminderType }) =>
      _id !== selectedReminderId && reminderType === currentReminderData.reminderType,
  );
  const reminderType = isTaken ? null : currentReminderData.reminderType;
  const isComplete = Boolean(selectedPlantForTask && reminderType && repeatInterval && repeatTime);

  /** Closes the sheet once the server has agreed. True unless it has failed, or the sheet was closed meanwhile. */
  const finish = async (
    kind: NonNullable<typeof pending>,
    request: Promise<{ data?: unknown; error?: unknown }>,
  ) => {
    const isStillOpen = sheetRef.current?.watch();
    setPending(kind);
    const hasAgreed = !hasFailed(await request);
    if (!hasAgreed) showFailure();
    // By now the sheet may hold the next task.
    if (!isStillOpen?.()) return false;
    if (hasAgreed) sheetRef.current?.hide();
    else setPending(null);
    return hasAgreed;
  };

  const save = async () => {
    if (!selectedReminderId) logEvent('btn_tasks_save_reminder');
    if (!selectedPlantForTask || !reminderType || !repeatInterval || !repeatTime) return;
    const reminder = {
      plantId: selectedPlantForTask.id,
      reminderType,
      repeatInterval,
      repeatTime,
      autoRemindersEnabled,
    };
    const request = selectedReminderId
      ? updateReminder({ reminderId: selectedReminderId, ...reminder })
      : createReminder(reminder);
    if (await finish('save', request)) onSubmitCompleted?.(reminder);
  };

  const handleDelete = async () => {
    logEvent('btn_tasks_delete_reminder');
    if (!selectedReminderId || !findReminder(reminders, selectedReminderId)) return;
    await finish('delete', deleteReminder(selectedReminderId));
  };

  return {
    plantName: selectedPlantForTask?.name,
    reminderType,
    repeatInterval,
    repeatTime,
    autoRemindersEnabled,
    setAutoRemindersEnabled,
    isComplete,
    pending,
    choosePlant,
    save,
    handleDelete,
    handleDismiss() {
      setPending(null);
      handleDismiss();
    },
  };
}

/** Fills the draft with the reminder to edit, once: a list that arrives later must not undo what the user chose. */
function useLoadedReminder(id: string | null, setAutoReminders: (isOn: boolean) => void) {
  const dispatch = useAppDispatch();
  const { reminders } = useAppSelector(selectReminders);
  const { allGardenPlants } = useAppSelector(selectMyGarden);
  const loadedId = useRef<string>(null);

  useEffect(() => {
    if (loadedId.current === id) return;
    if (!id) {
      loadedId.current = null;
      setAutoReminders(false);
      return;
    }
    const reminder = findReminder(reminders, id);
    const plant = allGardenPlants.find(({ _id }) => _id === reminder?.plantId);
    if (!reminder || !plant) return;
    loadedId.current = id;
    dispatch(setReminderTaskPlant({ id: plant._id, name: plant.name, imageUrl: plant.thumbnail.url }));
    dispatch(setReminderType(reminder.reminderType));
    dispatch(setReminderRepeatInterval(reminder.repeatInterval));
    dispatch(setReminderRepeatTime(reminder.repeatTime));
    setAutoReminders(reminder.autoRemindersEnabled);
  }, [id, reminders, allGardenPlants, dispatch, setAutoReminders]);
}

/** The list of plants is a screen of its own: the sheet makes way for it and comes back with the host screen. */
function usePlantChoice(sheetRef: RefObject<SheetHandle | null>, onDismiss: () => void) {
  const isFocused = useIsFocused();
  // Refs, not states: a sheet that closes may report to the handler of an earlier render.
  const isHostShown = useRef(isFocused);
  const trip = useRef<'none' | 'leaving' | 'away'>('none');

  const reopen = () => {
    if (trip.current !== 'away' || !isHostShown.current) return;
    trip.current = 'none';
    sheetRef.current?.show();
  };
  const comeBack = useEffectEvent(reopen);
  useEffect(() => {
    isHostShown.current = isFocused;
    if (!isFocused && trip.current === 'leaving') sheetRef.current?.hide();
    comeBack();
  }, [isFocused, sheetRef]);

  return {
    choosePlant() {
      logEvent('btn_tasks_select_plant');
      trip.current = 'leaving';
      router.push('/create-task-plant-select');
    },
    handleDismiss() {
      if (trip.current === 'none') return onDismiss();
      trip.current = 'away';
      // A quick choice is back before the sheet has gone, which cannot be shown again until then.
      setTimeout(reopen);
    },
  };
}
