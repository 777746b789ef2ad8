import { lng, t } from '@/core/translations';
import type { RepeatInterval } from '@/features/reminders/schemas';
import { getRepeatIntervalText } from '@/features/reminders/task-sheet/reminder-texts';
import { resources } from '@/locales';

/** "Every day", "Every 2 weeks"; "2 Wochen" in languages whose word for "every" would have to agree with the unit. */
export function formatRepeatInterval(repeat: RepeatInterval): string {
  if (lng in resources) return getRepeatIntervalText(repeat);
  const { interval, intervalType } = repeat;
  return `${t('common:every')} ${interval === 1 ? intervalType.slice(0, -1) : `${interval} ${intervalType}`}`;
}
