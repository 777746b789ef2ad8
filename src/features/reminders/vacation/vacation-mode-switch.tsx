/*
 * Shows whether vacation mode is on and decides what a press leads to: planning while it is off, a
 * question while it is on. The toggle follows the flag in the store, which turnOff() clears here
 * and the planning sheet sets.
 */
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { Switch, Text, View } from '@/components';
import { dayjs } from '@/core/dates';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { showAlert } from '@/platform/alert';
import { selectReminders, setIsVacationModeEnabled, setSelectedDateRangeForVacationMode } from '../slice';

/** Turned on, it asks for the plan of a vacation, which then turns the mode on. */
export function VacationModeSwitch({ onPlan }: { onPlan: () => void }) {
  const { isVacationModeEnabled, selectedDateRangeForVacationMode: range } = useAppSelector(selectReminders);
  const dispatch = useAppDispatch();

  // Clearing the range along with the flag makes the next plan begin without days, and so with
  // "Next" disabled. The flag for the welcome step is left as it is.
  const turnOff = () => {
    logEvent('btn_vacation_mode', { current_state: 'on', new_state: 'off' });
    dispatch(setIsVacationModeEnabled(false));
    dispatch(setSelectedDateRangeForVacationMode(null));
  };
  // Nothing changes until the destructive button is pressed, as "Cancel" has no handler. The end
  // date reads like "Mar 20, 2025".
  const askToTurnOff = () =>
    showAlert(
      t('vacationMode:turnOffVacationMode'),
      t('vacationMode:turnOffVacationModeDescription', {
        endDate: dayjs(range?.endDate).format('MMM D, YYYY'),
      }),
      [
        { text: t('common:cancel'), style: 'cancel' },
        { text: t('vacationMode:turnOff'), style: 'destructive', onPress: turnOff },
      ],
    );

  return (
    <View row centerX space={normalizedSizes.size2} style={styles.row}>
      <Switch
        aria-label={t('vacationMode:vacationMode')}
        isToggled={isVacationModeEnabled}
        toggleSize={normalizedSizes.size6}
        onChange={isVacationModeEnabled ? askToTurnOff : onPlan}
      />
      <Text variant="callout" style={styles.label}>
        {t('vacationMode:vacationMode')}
      </Text>
    </View>
  );
}

/**
 * Both the row and its label may shrink, so a long translation doesn't push the row beyond its
 * parent.
 */
const styles = StyleSheet.create({ row: { flexShrink: 1 }, label: { flexShrink: 1 } });
