import type { Dayjs } from '@/core/dates';

/** Quiz weeks begin on Sunday, whatever the date library's locale says; the first one holds 1 January. */
export function weekOfYear(day: Dayjs) {
  // A week that spans the turn of the year belongs to the new one, like its Saturday.
  const saturday = day.add(6 - day.day(), 'day');
  return Math.floor(saturday.diff(saturday.startOf('year'), 'day') / 7) + 1;
}
