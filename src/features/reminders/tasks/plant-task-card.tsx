/*
 * Draws a card for one plant, with a row for each reminder that is due on the given date. A press
 * on a row hands its id to the parent for editing; a tick goes through `completeTask`, and its
 * promise is handed both to the parent and to the row. Name and picture are looked up in the
 * garden by `plantId`, and whether rows can be ticked follows from comparing the date with the
 * clock.
 */
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { Image, TaskCard, Text, View } from '@/components';
import { getState } from '@/core/app-store';
import { dayjs } from '@/core/dates';
import { useAppSelector } from '@/core/hooks';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { useNow } from '@/core/use-now';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { selectMyGarden } from '@/features/my-garden/slice';
import { completeTask } from '../complete-task';
import { findReminder } from '../reminder-list';
import type { ReminderWithPeriod } from '../schemas';
import { getNextTaskDate, isDone, isTaskCompleted } from '../task-dates';

export type PlantTaskCardProps = {
  plantId: string;
  date: Date;
  /** The plant's reminders that fall due on `date`. */
  reminders: ReminderWithPeriod[];
  onPress: (reminderId: string) => void;
  /** Told at once; the promise says whether the task is done. */
  onComplete: (completion: Promise<boolean>, plantId: string) => void;
};

/** One plant's tasks of a day. Only those of today can be ticked off. */
export function PlantTaskCard({ plantId, date, reminders, onPress, onComplete }: PlantTaskCardProps) {
  // May be undefined when the garden lacks the plant: the tasks are still drawn, without name or
  // picture. The placeholder image is for a plant that is found but has no thumbnail address.
  const plant = useAppSelector(selectMyGarden).allGardenPlants.find(({ _id }) => _id === plantId);
  const now = useNow();
  // Compares calendar days, not moments: 08:00 and 23:30 of one date are the same day.
  const isToday = dayjs(date).isSame(now, 'day');

  const complete = (reminder: ReminderWithPeriod) => {
    const completion = completeTask(reminder._id, (completedAt) => {
      // `reminder` is the object that this row was drawn with, so the scheduled date is worked out
      // from its state before the tick.
      logEvent('reminder_completed', {
        plant_id: plantId,
        reminder_id: reminder._id,
        reminder_type: reminder.reminderType,
        completion_date: completedAt,
        scheduled_date: getNextTaskDate(reminder, date),
      });
      logEvent('btn_tasks_reminder_completed');
      // Others may have been ticked off since this was drawn.
      const stored = getState().reminders.reminders;
      // Goes over the card's own reminders, so that those of other plants or days have no say in
      // the toast. With watering and misting due, a watering ticked a moment ago is taken from the
      // store as it is now; a reminder that the store has lost is taken as drawn.
      const asStored = reminders.map((known) => findReminder(stored, known._id) ?? known);
      if (isTaskCompleted(asStored, reminder._id)) {
        showToast({ message: t('myGarden:tasks.tasksCompleted'), showCheckIcon: true });
      }
    });
    // The parent must hear of it before the answer arrives: it marks the plant as being ticked,
    // which keeps the card in the list once its reminder counts as done.
    onComplete(completion, plantId);
    return completion;
  };

  const edit = ({ _id }: ReminderWithPeriod) => {
    // An id can be missing by its type, and without one there is nothing to open, so the press
    // ends in the log.
    if (_id) onPress(_id);
    else console.error('Reminder ID is null');
  };

  return (
    <View p={normalizedSizes.size4} space={normalizedSizes.size3} style={styles.card}>
      <View row centerX space={normalizedSizes.size3}>
        <Image
          source={plant && (plant.thumbnail.url || imageAssets.emptyGroupThumbnail)}
          recyclingKey={plantId}
          style={styles.thumbnail}
        />
        <Text variant="callout" weight="bold" numberOfLines={2} style={styles.name}>
          {plant?.name}
        </Text>
      </View>
      {reminders.map((reminder) => (
        <TaskCard
          // `TaskList` draws other days into the same rows: a tick under way must not show there.
          key={`${date.toDateString()} ${reminder._id}`}
          care={reminder.reminderType}
          type={isToday ? 'selectable' : 'none'}
          checked={isToday && isDone(reminder, now)}
          nextTaskDate={getNextTaskDate(reminder, date)}
          onCardPress={() => edit(reminder)}
          onCheckPress={() => complete(reminder)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
  thumbnail: {
    width: normalizedSizes.size12,
    height: normalizedSizes.size12,
    borderRadius: normalizedSizes.size3,
    backgroundColor: colorTokens.tertiary.light,
  },
  name: { flex: 1 },
});
