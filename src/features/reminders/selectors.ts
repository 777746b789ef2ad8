import { createSelector } from '@reduxjs/toolkit';
import { selectHiddenPlantIds } from '@/features/my-garden/slice';
import { selectReminders } from './slice';

/** The reminders of the plants in the garden: those of a plant that is being deleted, which may fail, wait with it. */
export const selectRemindersToDo = createSelector(
  [(state: Parameters<typeof selectReminders>[0]) => selectReminders(state).reminders, selectHiddenPlantIds],
  (plants, hidden) =>
    hidden.length > 0 ? plants.filter(({ plantId }) => !hidden.includes(plantId)) : plants,
);
