/*
 * Sets the time of day on three wheels: hour, minute and half of the day. Each change is merged
 * into the time in the store's draft, or into 1:00 AM while there is none, so one wheel never
 * resets the others. Values travel as text inside the wheels and as numbers in the store.
 */
import { useEffect, useEffectEvent } from 'react';
import { logEvent } from '@/analytics/log-event';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { HourPeriod } from '../constants';
import type { RepeatTimeWithPeriod } from '../schemas';
import { selectReminders, setReminderRepeatTime } from '../slice';
import { type PickerProps, PickerSheet } from './picker-sheet';
import { Wheel, WheelPicker } from './wheel-picker';

const hours = Array.from({ length: 12 }, (_, index) => String(index + 1));
/**
 * Padded in the same way as the `value` given to the wheel below. An unpadded "5" would not be
 * found among these, and the wheel would have no row to begin at.
 */
const minutes = Array.from({ length: 60 }, (_, minute) => String(minute).padStart(2, '0'));
const periods = Object.values(HourPeriod);
const firstTime: RepeatTimeWithPeriod = { hours: 1, minutes: 0, period: 'AM' };

/** The time of day at which a task is due. */
export const RepeatTimeModal = ({ sheetRef }: PickerProps) => (
  <PickerSheet sheetRef={sheetRef}>
    <Wheels />
  </PickerSheet>
);

function Wheels() {
  const dispatch = useAppDispatch();
  const draft = useAppSelector(selectReminders).currentReminderData.repeatTime;
  const chosen = draft ?? firstTime;
  // With 7:05 PM stored, a minute wheel that stops at "30" sends only the minutes, and 7:30 PM is
  // stored.
  const choose = (change: Partial<RepeatTimeWithPeriod>) =>
    dispatch(setReminderRepeatTime({ ...chosen, ...change }));

  const begin = useEffectEvent(() => {
    logEvent('lnd_tasks_time');
    // What the wheels show is chosen, also when nobody turns them.
    if (!draft) choose({});
  });
  // Runs once per mount. `begin` is an effect event, so it sees the current draft without being a
  // dependency.
  useEffect(() => begin(), []);

  const label = t('myGarden:tasks.createTask.time');
  return (
    <WheelPicker>
      <Wheel
        aria-label={`${label}: 1-12`}
        values={hours}
        value={String(chosen.hours)}
        share={1 / 4}
        onChange={(hour) => choose({ hours: Number(hour) })}
      />
      <Wheel
        aria-label={`${label}: 00-59`}
        values={minutes}
        value={String(chosen.minutes).padStart(2, '0')}
        share={1 / 4}
        onChange={(minute) => choose({ minutes: Number(minute) })}
      />
      <Wheel
        aria-label={`${label}: AM, PM`}
        values={periods}
        value={chosen.period}
        share={1 / 4}
        onChange={(period) => choose({ period })}
      />
    </WheelPicker>
  );
}
