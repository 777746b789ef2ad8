import { dayjs } from '@/core/dates';
import { t } from '@/core/translations';
import type { RepeatInterval } from '@/features/reminders/schemas';

/** "Every a day", "Every 2 weeks". */
export function formatRepeatInterval({ interval, intervalType }: RepeatInterval): string {
  const length =
    interval === 1 ? dayjs.duration(1, intervalType).humanize().toLowerCase() : `${interval} ${intervalType}`;
  return `${t('common:every')} ${length}`;
}
