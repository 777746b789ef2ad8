import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { Button, Sheet, type SheetHandle, Text, View } from '@/components';
import { outOfReach } from '@/components/sheet/out-of-reach';
import { t } from '@/core/translations';
import { RosePlantIcon } from '@/design-system/icons/rose-plant-icon';
import { SunIcon } from '@/design-system/icons/sun-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { RepeatCycleIcon } from './icons/repeat-cycle-icon';
import { TimerIcon } from './icons/timer-icon';
import { AutoReminders } from './task-sheet/auto-reminders';
import { ReminderSelectModal } from './task-sheet/reminder-select-modal';
import { getReminderTypeText, getRepeatIntervalText, getRepeatTimeText } from './task-sheet/reminder-texts';
import { RepeatDateModal } from './task-sheet/repeat-date-modal';
import { RepeatTimeModal } from './task-sheet/repeat-time-modal';
import { TaskOption } from './task-sheet/task-option';
import { type CreateTaskModalProps, useCreateTask } from './task-sheet/use-create-task';

/** The sheet in which a care reminder is composed, changed or deleted. */
export function CreateTaskModal(props: CreateTaskModalProps) {
  const { sheetRef, selectedReminderId } = props;
  const draft = useCreateTask(props);
  const typeSheet = useRef<SheetHandle>(null);
  const intervalSheet = useRef<SheetHandle>(null);
  const timeSheet = useRef<SheetHandle>(null);
  const open = (event: string, sheet: typeof typeSheet) => () => {
    logEvent(event);
    sheet.current?.show();
  };

  return (
    <Sheet
      ref={sheetRef}
      isModal
      showClose={false}
      snapPoints={['90%']}
      enableDynamicSizing={false}
      enablePanDownToClose
      scrollEnabled
      onDismiss={draft.handleDismiss}
      footer={
        <View space={normalizedSizes.size3}>
          {selectedReminderId && (
            <Button
              variant="destructiveButton"
              title={t('myGarden:tasks.createTask.deleteTask')}
              loading={draft.pending === 'delete'}
              disabled={draft.pending === 'save'}
              onPress={() => void draft.handleDelete()}
            />
          )}
          <Button
            title={t('common:save')}
            loading={draft.pending === 'save'}
            disabled={!draft.isComplete || draft.pending === 'delete'}
            onPress={() => void draft.save()}
          />
        </View>
      }
    >
      <View style={styles.title}>
        <Text role="heading" variant="headline2" weight="semibold">
          {t(selectedReminderId ? 'myGarden:tasks.editTask.title' : 'myGarden:tasks.createTask.title')}
        </Text>
      </View>
      <View
        collapsable={false}
        pointerEvents={draft.pending ? 'none' : 'auto'}
        {...outOfReach(draft.pending !== null)}
      >
        <TaskOption
          title={t('myGarden:tasks.createTask.selectPlant')}
          subtitle={draft.plantName ?? t('common:select')}
          Icon={RosePlantIcon}
          onPress={draft.choosePlant}
        />
        <TaskOption
          title={t('myGarden:tasks.createTask.remindMeAbout')}
          subtitle={getReminderTypeText(draft.reminderType)}
          Icon={SunIcon}
          onPress={open('btn_tasks_select_reminder_type', typeSheet)}
        />
        <TaskOption
          title={t('myGarden:tasks.createTask.repeat')}
          subtitle={getRepeatIntervalText(draft.repeatInterval)}
          Icon={RepeatCycleIcon}
          onPress={open('btn_tasks_repeat', intervalSheet)}
        />
        <TaskOption
          title={t('myGarden:tasks.createTask.time')}
          subtitle={getRepeatTimeText(draft.repeatTime)}
          Icon={TimerIcon}
          onPress={open('btn_tasks_time', timeSheet)}
        />
        <View pt={normalizedSizes.size5}>
          <AutoReminders defaultValue={draft.autoRemindersEnabled} onToggle={draft.setAutoRemindersEnabled} />
        </View>
      </View>
      {/* In the sheet, so that they go with it. */}
      <ReminderSelectModal sheetRef={typeSheet} />
      <RepeatDateModal sheetRef={intervalSheet} />
      <RepeatTimeModal sheetRef={timeSheet} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingBottom: normalizedSizes.size4,
    borderBottomWidth: 0.5,
    borderColor: colorTokens.borders.default,
  },
});
