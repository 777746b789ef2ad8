import { useEffect, useRef, useState } from 'react';
import { logEvent } from '@/analytics/log-event';
import type { SheetHandle } from '@/components';
import { dayjs } from '@/core/dates';
import { delay } from '@/core/delay';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { useNow } from '@/core/use-now';
import { useSettled } from '@/core/use-settled';
import { selectRemindersToDo } from './selectors';
import { resetReminders } from './slice';
import {
  findNextUpcomingTask,
  getTasksForDate,
  isDue,
  type Recurrence,
  type TaskOccurrence,
} from './task-dates';

/** For how long a finished plant stays, in milliseconds, so that a finger on its way to the next one meets that. */
const FINISHED_FOR = 4000;

export function useTasks() {
  const plants = useAppSelector(selectRemindersToDo);
  const dispatch = useAppDispatch();
  const now = useNow();
  const [choice, setChoice] = useState({ date: now, madeAt: now });
  const [selectedReminderId, setSelectedReminderId] = useState<string | null>(null);
  const { tickedPlants, keepPlantDuring } = useTickedPlants();
  const taskSheet = useRef<SheetHandle>(null);
  const addPlantSheet = useRef<SheetHandle>(null);
  const vacationSheet = useRef<SheetHandle>(null);
  // A new day begins with its own tasks, whatever was looked at the day before.
  const selectedDate = dayjs(choice.madeAt).isSame(now, 'day') ? choice.date : now;
  const taskOccurrences = getTasksForDate(plants, selectedDate, now, tickedPlants);
  const nextTaskDate = findNextUpcomingTask(plants, now);

  const setSelectedDate = (date: Date) => setChoice({ date, madeAt: now });
  const forgetTask = () => {
    dispatch(resetReminders());
    setSelectedReminderId(null);
  };

  useEffect(() => logEvent('lnd_tasks_screen'), []);

  return {
    taskSheet,
    addPlantSheet,
    vacationSheet,
    selectedDate,
    selectedReminderId,
    setSelectedDate,
    taskOccurrences,
    ...useJustChanged(selectedDate, taskOccurrences),
    keepPlantDuring,
    isToday: dayjs(selectedDate).isSame(now, 'day'),
    nextTaskDate: nextTaskDate && !dayjs(selectedDate).isAfter(nextTaskDate, 'day') ? nextTaskDate : null,

    addTask() {
      logEvent('btn_tasks_add_first_task');
      // The sheet may be about to open with another task, pressed a moment ago.
      forgetTask();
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
    handleTaskSaved(task: Recurrence) {
      // A new task begins today, and need not fall due on the day that is shown.
      if (!selectedReminderId && !isDue(task, dayjs(selectedDate))) setSelectedDate(now);
    },
    handleTaskSheetDismiss: forgetTask,
    planVacation: () => vacationSheet.current?.show(),
  };
}

/** What has changed a moment ago: the day that is shown, or that day's tasks, for whatever reason. */
function useJustChanged(date: Date, occurrences: TaskOccurrence[]) {
  const day = date.toDateString();
  const shown = [day, ...occurrences.flatMap(({ reminders }) => reminders.map(({ _id }) => _id))].join();
  const settled = useSettled(shown);
  const isNewDay = !settled.startsWith(day);
  return { isNewDay, haveJustMoved: !isNewDay && shown !== settled };
}

/** The plants that somebody is ticking off: each keeps its place until the last tick has been answered for a while. */
function useTickedPlants() {
  const [tickedPlants, setTickedPlants] = useState<string[]>([]);
  const lastTick = useRef<Promise<unknown>>(null);

  return {
    tickedPlants,
    async keepPlantDuring(completion: Promise<boolean>, plantId: string) {
      setTickedPlants((ticked) => [...ticked, plantId]);
      const tick = Promise.all([lastTick.current, completion]);
      lastTick.current = tick;
      await tick;
      await delay(FINISHED_FOR);
      if (lastTick.current === tick) setTickedPlants([]);
    },
  };
}
