import { createSelector } from '@reduxjs/toolkit';
import { selectPendingDeletePlant } from '@/features/my-garden/slice';
import { selectReminders } from './slice';

/** The reminders of the plants in the garden: those of a plant whose deletion can still be undone wait with it. */
export const selectRemindersToDo = createSelector(
  [
    (state: Parameters<typeof selectReminders>[0]) => selectReminders(state).reminders,
    selectPendingDeletePlant,
  ],
  (plants, deletion) =>
    deletion ? plants.filter(({ plantId }) => plantId !== deletion.plantGroupId) : plants,
);
