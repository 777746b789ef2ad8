/*
 * Lists the kinds of care in a sheet. A tap writes the kind to the reminder draft in the store and
 * then hides the sheet, so the form behind it reads the choice from the store and gets no
 * callback.
 */
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { careIcons, Text, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { type CareTask, careInOrder } from '../constants';
import { remindersOf } from '../reminder-list';
import { selectReminders, setReminderType } from '../slice';
import { type PickerProps, PickerSheet } from './picker-sheet';
import { getReminderTypeText } from './reminder-texts';

/**
 * Worked out once, when the module loads. The rows follow the order that `careInOrder` returns.
 */
const options = careInOrder(['watering', 'misting', 'fertilizing', 'rotating', 'cutting']);

/** The kinds of care; those that the chosen plant already has a reminder for are off. */
export const ReminderSelectModal = ({ sheetRef }: PickerProps) => (
  <PickerSheet sheetRef={sheetRef}>
    <Options onChoose={() => sheetRef.current?.hide()} />
  </PickerSheet>
);

function Options({ onChoose }: { onChoose: () => void }) {
  const dispatch = useAppDispatch();
  const { reminders, selectedPlantForTask } = useAppSelector(selectReminders);
  // The plant may not be chosen yet, and then the id is undefined. `useCreateTask` therefore
  // compares kind and plant again, since a kind picked first can turn out to be taken.
  const known = remindersOf(reminders, selectedPlantForTask?.id);

  // The empty list ties the event to mounting, so a change in the store doesn't log it again.
  useEffect(() => logEvent('lnd_tasks_reminder_type'), []);

  const choose = (care: CareTask) => {
    dispatch(setReminderType(care));
    onChoose();
  };

  return (
    <View>
      {options.map((care) => {
        const Icon = careIcons[care];
        // Only the kind counts, not the interval: a plant watered every 3 days can't get a second,
        // weekly watering here.
        const isTaken = known.some(({ reminderType }) => reminderType === care);
        // `disabled` stops the presses but doesn't change the look, so the faded style has to go
        // with it.
        return (
          <TouchableOpacity
            key={care}
            accessibilityRole="button"
            disabled={isTaken}
            onPress={() => choose(care)}
            style={[styles.option, isTaken && styles.taken]}
          >
            <View center style={styles.icon}>
              <Icon width={normalizedSizes.size7} height={normalizedSizes.size7} />
            </View>
            <Text variant="body3" weight="semibold">
              {getReminderTypeText(care)}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalizedSizes.size4,
    paddingVertical: normalizedSizes.size2_5,
  },
  taken: { opacity: 0.3 },
  icon: {
    width: normalizedSizes.size12,
    height: normalizedSizes.size12,
    borderRadius: normalizedSizes.size3,
    backgroundColor: colorTokens.secondary.default,
  },
});
