import { dayjs } from '@/core/dates';
import type { PlantStatistics } from '../schemas';

export type ReminderActivity = PlantStatistics['reminderActivity'];

/** General care is not told apart in the breakdown, so it isn't counted either. */
export const calculateTotalCare = ({ caring, ...listed }: ReminderActivity) =>
  Object.values(listed).reduce((total, count) => total + count, 0);

export const toPercentage = (count: number, total: number) =>
  total === 0 ? 0 : Math.round((count / total) * 100);

/** From the first day of a month to today; the current month counts as one. */
export function formatDateRange(months: number, now = new Date()) {
  const today = dayjs(now);
  const start = today.startOf('month').subtract(months - 1, 'month');
  return `${start.format('MMMM DD')} - ${today.format('MMMM DD, YYYY')}`;
}
