/*
 * Lists the plants with tasks on one day, one card each, below a header with the calendar toggle,
 * the vacation switch and the button for a new task. The list holds no state of its own: presses
 * and ticks pass through it to the parent. `isNewDay` steers the scrolling, since a change of day
 * has to start at the top, while a change within the day should leave the rows where they are.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { BadgeButton, View } from '@/components';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { CalendarReminderToggle } from '../calendar/calendar-reminder-toggle';
import type { TaskOccurrence } from '../task-dates';
import { VacationModeSwitch } from '../vacation/vacation-mode-switch';
import { PlantTaskCard, type PlantTaskCardProps } from './plant-task-card';

type TaskListProps = {
  /** Another day has just been chosen, or begun. */
  isNewDay: boolean;
  /**
   * Needs one entry at most for each plant and date, since the two together make the row's key,
   * such as "Sun May 04 2025 fern". A second entry for the same pair would clash with the first.
   */
  taskOccurrences: TaskOccurrence[];
  /** The height of the strip of weeks that floats above the list. */
  topPadding: number;
  onAddTaskPress: () => void;
  onPlanVacation: () => void;
  onPlantTaskPress: (reminderId: string) => void;
  /**
   * Borrowed from the card, so that the promise and the plant's id pass through unchanged.
   */
  onComplete: PlantTaskCardProps['onComplete'];
};

/** The plants that need something on the chosen day. */
export function TaskList({
  isNewDay,
  taskOccurrences,
  topPadding,
  onAddTaskPress,
  onPlanVacation,
  onPlantTaskPress,
  onComplete,
}: TaskListProps) {
  const list = useRef<FlashListRef<TaskOccurrence>>(null);
  // Acts when the flag turns true; its return to false leaves the position alone. The jump isn't
  // animated, as the rows on the way would belong to a day that is no longer shown.
  useEffect(() => {
    if (isNewDay) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isNewDay]);

  return (
    <FlashList
      ref={list}
      data={taskOccurrences}
      // FlashList keeps rows in place by their keys when others come or go, but must not hold on to another day's.
      keyExtractor={({ task, date }) => `${date.toDateString()} ${task.plantId}`}
      maintainVisibleContentPosition={{ disabled: isNewDay }}
      ListHeaderComponent={<AddTaskHeader onAddTaskPress={onAddTaskPress} onPlanVacation={onPlanVacation} />}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={{
        paddingTop: topPadding + normalizedSizes.size5,
        paddingHorizontal: normalizedSizes.size5,
        paddingBottom: normalizedSizes.size10,
      }}
      renderItem={({ item: { task, reminders, date } }) => (
        <PlantTaskCard
          plantId={task.plantId}
          date={date}
          reminders={reminders}
          onPress={onPlantTaskPress}
          onComplete={onComplete}
        />
      )}
    />
  );
}

/**
 * Defined outside `TaskList` so that it stays the same component from one render to the next; a
 * new function each time would make React mount the gaps anew.
 */
const Gap = () => <View height={normalizedSizes.size4} />;

/**
 * Scrolls with the rows as the list's header, so it is there just when the day has tasks.
 */
function AddTaskHeader({
  onAddTaskPress,
  onPlanVacation,
}: Pick<TaskListProps, 'onAddTaskPress' | 'onPlanVacation'>) {
  return (
    <View space={normalizedSizes.size4} pb={normalizedSizes.size4}>
      <CalendarReminderToggle />
      <View row centerX space={normalizedSizes.size3} style={styles.actions}>
        <VacationModeSwitch onPlan={onPlanVacation} />
        <BadgeButton title={t('myGarden:tasks.addTask')} style={styles.addTask} onPress={onAddTaskPress} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { justifyContent: 'space-between' },
  addTask: { marginHorizontal: 0 },
});
