/*
 * Shows the first heading over a calendar and writes every picked range to the reminders slice,
 * where the later steps and the check behind the "Next" button read it. A range whose end is still
 * open is stored with a null end, which keeps "Next" disabled.
 */
import { logEvent } from '@/analytics/log-event';
import { Calendar, View } from '@/components';
import { useAppDispatch } from '@/core/hooks';
import { normalizedSizes } from '@/design-system/tokens';
import { setSelectedDateRangeForVacationMode } from '../slice';
import { StepHeading } from './step-heading';

export function Step1() {
  const dispatch = useAppDispatch();

  const select = (startDate: string, endDate: string | null) => {
    logEvent('vacation_mode_start_date_selected');
    if (endDate) logEvent('vacation_mode_end_date_selected');
    dispatch(setSelectedDateRangeForVacationMode({ startDate, endDate }));
  };

  return (
    <View space={normalizedSizes.size6}>
      <StepHeading step="step1" />
      <Calendar onDateRangeSelected={select} />
    </View>
  );
}
