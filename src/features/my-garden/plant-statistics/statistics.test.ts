/*
 * Checks the text of a date range and the shares of care activities against worked examples, among
 * them the turn of a year, a short month, rounding and a total of zero.
 */
import { calculateTotalCare, formatDateRange, toPercentage } from './statistics';

it.each([
  { today: '2025-03-17', months: 1, text: 'March 01 - March 17, 2025' },
  { today: '2025-03-17', months: 6, text: 'October 01 - March 17, 2025' },
  { today: '2025-05-31', months: 3, text: 'March 01 - May 31, 2025' }, // February has no 31st
  { today: '2025-01-02', months: 6, text: 'August 01 - January 02, 2025' },
])('$months months on $today: $text', ({ today, months, text }) => {
  // A time without a zone is read as local, so the date holds wherever the tests run.
  // formatDateRange takes its default now from this clock.
  jest.useFakeTimers({ now: new Date(`${today}T12:00:00`) });
  expect(formatDateRange(months)).toBe(text);
  jest.useRealTimers();
});

it.each([
  { counts: [1, 1, 1, 0, 0], percentages: [33, 33, 33, 0, 0] },
  { counts: [1, 7, 0, 0, 0], percentages: [13, 88, 0, 0, 0] },
  { counts: [0, 0, 0, 0, 0], percentages: [0, 0, 0, 0, 0] },
])('$counts are $percentages percent, whatever general care was given', ({ counts, percentages }) => {
  // In the second case the total is 8 without caring, so 1 and 7 give 12.5 and 87.5, rounded to 13
  // and 88. The shares may therefore add up to 101.
  const [watering = 0, misting = 0, fertilizing = 0, rotating = 0, cutting = 0] = counts;
  const total = calculateTotalCare({ watering, misting, fertilizing, rotating, cutting, caring: 9 });
  expect(counts.map((count) => toPercentage(count, total))).toEqual(percentages);
});
