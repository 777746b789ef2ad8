import { useAppSelector } from '@/core/hooks';
import { CareTask } from './constants';
import { remindersOf } from './reminder-list';
import { selectReminders } from './slice';

/** The reminders of a garden plant, and the kinds of care that it has none for. */
export function usePlantCare(gardenPlantId: string | null | undefined) {
  const reminders = remindersOf(useAppSelector(selectReminders).reminders, gardenPlantId);
  const openCare = Object.values(CareTask).filter(
    (care) => !reminders.some(({ reminderType }) => reminderType === care),
  );
  return { reminders, openCare };
}
