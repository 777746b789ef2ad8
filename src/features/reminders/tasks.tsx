/*
 * Lays out the task screen for one day. State and actions come from `useTasks`: the day's
 * occurrences go to the list, or to the empty view when there are none, and presses in the
 * children call back into that hook. It then changes the chosen day or opens a sheet through a
 * ref, and the new state flows down again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { View, WeekCalendar } from '@/components';
import { colorTokens } from '@/design-system/tokens';
import { AddPlantModal } from '@/features/identification/help/add-plant-modal';
import { CreateTaskModal } from './create-task-modal';
import { EmptyTaskView } from './tasks/empty-task-view';
import { TaskList } from './tasks/task-list';
import { useTasks } from './use-tasks';
import { VacationModeModal } from './vacation/vacation-mode-modal';

/** What the garden's plants need on a day: today at first. */
export function Tasks() {
  // The hook opens its sheets through refs, so the three modals below are mounted in both
  // branches, whether or not the day has tasks.
  const tasks = useTasks();
  // Stays 0 until the strip of weeks has been laid out; `onLayout` then draws the content again,
  // moved down by the measured height.
  const [topPadding, setTopPadding] = useState(0);

  return (
    <View
      flex={1}
      color={colorTokens.base.white}
      collapsable={false}
      // A press that is lost can be repeated, a wrong one can't be taken back.
      pointerEvents={tasks.haveJustMoved ? 'none' : 'auto'}
    >
      {tasks.taskOccurrences.length > 0 ? (
        <TaskList
          isNewDay={tasks.isNewDay}
          taskOccurrences={tasks.taskOccurrences}
          topPadding={topPadding}
          onAddTaskPress={tasks.addTask}
          onPlanVacation={tasks.planVacation}
          onPlantTaskPress={tasks.editTask}
          onComplete={tasks.keepPlantDuring}
        />
      ) : (
        <EmptyTaskView
          isToday={tasks.isToday}
          topPadding={topPadding}
          nextTaskDate={tasks.nextTaskDate}
          onAddTask={tasks.addTask}
          onAddPlant={tasks.addPlant}
          onNextTaskPress={tasks.setSelectedDate}
        />
      )}
      <View style={styles.weeks} onLayout={({ nativeEvent }) => setTopPadding(nativeEvent.layout.height)}>
        <WeekCalendar selectedDate={tasks.selectedDate} onDateSelect={tasks.setSelectedDate} />
      </View>
      <CreateTaskModal
        sheetRef={tasks.taskSheet}
        selectedReminderId={tasks.selectedReminderId}
        onDismiss={tasks.handleTaskSheetDismiss}
        onSubmitCompleted={tasks.handleTaskSaved}
      />
      <VacationModeModal sheetRef={tasks.vacationSheet} />
      <AddPlantModal sheetRef={tasks.addPlantSheet} />
    </View>
  );
}

/**
 * Absolute, so that the list can scroll beneath the strip; standing after the list in the tree
 * puts the strip on top.
 */
const styles = StyleSheet.create({ weeks: { position: 'absolute', top: 0, width: '100%' } });
