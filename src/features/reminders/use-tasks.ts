import { useEffect, useMemo, useRef, useState } from 'react';
import { logEvent } from '@/analytics/log-event';
import type { SheetHandle } from '@/components';
import { dayjs } from '@/core/dates';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { selectRemindersToDo } from './selectors';
import { resetReminders } from './slice';
import { findNextUpcomingTask, getTasksForDate } from './task-dates';

export function useTasks() {
  'use no memo'; // A remembered render would not notice that a day has passed.

  const plants = useAppSelector(selectRemindersToDo);
  const dispatch = useAppDispatch();
  const [selectedDate, setSelectedDate] = useState(() => new Date());
  const [selectedReminderId, setSelectedReminderId] = useState<string | null>(null);
  const taskSheet = useRef<SheetHandle>(null);
  const addPlantSheet = useRef<SheetHandle>(null);
  const nextTaskDate = useMemo(() => findNextUpcomingTask(plants), [plants]);

  useEffect(() => logEvent('lnd_tasks_screen'), []);

  return {
    ...{ taskSheet, addPlantSheet, selectedDate, setSelectedDate, selectedReminderId },
    taskOccurrences: getTasksForDate(plants, selectedDate),
    isToday: dayjs(selectedDate).isSame(dayjs(), 'day'),
    nextTaskDate: nextTaskDate && !dayjs(selectedDate).isAfter(nextTaskDate, 'day') ? nextTaskDate : null,

    addTask() {
      logEvent('btn_tasks_add_first_task');
      taskSheet.current?.show();
      logEvent('lnd_tasks_create_task');
    },
    addPlant() {
      logEvent('btn_tasks_add_first_plant');
      addPlantSheet.current?.show();
    },
    editTask(reminderId: string) {
      logEvent('btn_tasks_edit_reminder');
      setSelectedReminderId(reminderId);
      taskSheet.current?.show();
      logEvent('lnd_tasks_edit_reminder');
    },
    handleTaskSheetDismiss() {
      dispatch(resetReminders());
      setSelectedReminderId(null);
    },
  };
}
