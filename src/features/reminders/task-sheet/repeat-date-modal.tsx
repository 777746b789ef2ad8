/*
 * Sets how often a task repeats, with one wheel for the number and one for the unit. The draft in
 * the store is the state they share: a wheel that comes to rest dispatches a whole interval, made
 * of what is shown plus the part that changed.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { RepeatIntervalOptions } from '../constants';
import type { RepeatInterval } from '../schemas';
import { selectReminders, setReminderRepeatInterval } from '../slice';
import { type PickerProps, PickerSheet } from './picker-sheet';
import { Wheel, WheelPicker } from './wheel-picker';

/**
 * Strings, because a wheel finds its value by comparing text; `onChange` turns them back into
 * numbers.
 */
const intervals = Array.from({ length: 31 }, (_, index) => String(index + 1));
const units = Object.values(RepeatIntervalOptions);
const firstInterval: RepeatInterval = { interval: 1, intervalType: 'days' };

/** After how many days, weeks or months a task comes again. */
export const RepeatDateModal = ({ sheetRef }: PickerProps) => (
  <PickerSheet sheetRef={sheetRef}>
    <Wheels />
  </PickerSheet>
);

function Wheels() {
  const dispatch = useAppDispatch();
  const draft = useAppSelector(selectReminders).currentReminderData.repeatInterval;
  const { interval, intervalType } = draft ?? firstInterval;
  // A stored number that the wheel doesn't have stays until one of them is turned.
  const shown = { interval: intervals.includes(String(interval)) ? interval : 1, intervalType };
  // Built on `shown`, not on the draft, so that the result matches the wheels. With 45 days
  // stored, the number wheel shows 1, and turning the unit to weeks stores 1 week.
  const choose = (change: Partial<RepeatInterval>) =>
    dispatch(setReminderRepeatInterval({ ...shown, ...change }));

  // What the wheels show is chosen, also when nobody turns them.
  const begin = useEffectEvent(() => {
    // An empty change stores the default of 1 day. An existing draft is left alone, so merely
    // opening the sheet never alters it.
    if (!draft) choose({});
  });
  useEffect(() => begin(), []);

  return (
    <WheelPicker>
      <Wheel
        aria-label={t('myGarden:tasks.createTask.repeat')}
        values={intervals}
        value={String(shown.interval)}
        share={1 / 2}
        onChange={(interval) => choose({ interval: Number(interval) })}
      />
      <Wheel
        aria-label={units.map(getUnitText).join(', ')}
        values={units}
        value={shown.intervalType}
        share={1 / 2}
        getText={getUnitText}
        onChange={(intervalType) => choose({ intervalType })}
      />
    </WheelPicker>
  );
}

const getUnitText = (unit: RepeatIntervalOptions) => t(`myGarden:tasks.createTask.repeatTime.${unit}`);
