import { dayjs } from '@/core/dates';
import { weekOfYear } from './week-of-year';

it.each([
  ['2026-01-01', 1], // a Thursday
  ['2026-01-03T23:59', 1],
  ['2026-01-04', 2],
  ['2026-06-30T00:30', 27],
  ['2026-12-26T23:59', 52],
  ['2026-12-27', 1], // shares its week with 1 January 2027
  ['2023-01-01', 1], // a Sunday
  ['2022-12-31', 53],
])('%s lies in week %i', (day, week) => expect(weekOfYear(dayjs(day))).toBe(week));
