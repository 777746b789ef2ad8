import { HourPeriod } from './constants';
import type { RepeatTime, RepeatTimeWithPeriod } from './schemas';

export const convertTo24Hour = ({ hours, minutes, period }: RepeatTimeWithPeriod): RepeatTime => ({
  hours: (hours % 12) + (period === HourPeriod.PM ? 12 : 0),
  minutes,
});

export const convertTo12HourFormat = (hours: number, minutes: number): RepeatTimeWithPeriod => ({
  hours: hours % 12 || 12,
  minutes,
  period: hours < 12 ? HourPeriod.AM : HourPeriod.PM,
});
