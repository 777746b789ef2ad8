/*
 * Turns the parts of a reminder into the text shown for them; a part that is null gives the
 * general prompt to select.
 */
import { t } from '@/core/translations';
import type { CareTask } from '../constants';
import type { RepeatInterval, RepeatTimeWithPeriod } from '../schemas';

export const getReminderTypeText = (type: CareTask | null) =>
  type ? t(`myGarden:tasks.createTask.reminders.${type}`) : t('common:select');

export const getRepeatIntervalText = (repeat: RepeatInterval | null) =>
  repeat
    ? `${repeat.interval} ${t(`myGarden:tasks.createTask.repeatTime.${repeat.intervalType}`)}`
    : t('common:select');

/**
 * Only the minutes are padded: 7, 5 and PM become "7:05 PM".
 */
export const getRepeatTimeText = (time: RepeatTimeWithPeriod | null) =>
  time ? `${time.hours}:${String(time.minutes).padStart(2, '0')} ${time.period}` : t('common:select');
