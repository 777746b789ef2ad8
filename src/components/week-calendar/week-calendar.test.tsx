/*
 * Tests the date arithmetic of the strip by itself, then the rendered calendar under a faked
 * clock. The radios stand in the order of the days, so a position among them tells the day. Tests
 * that fake the clock do so before rendering, because the strip is laid out from the current day.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { WEEK_WIDTH } from './styles';
import { WeekCalendar } from './week-calendar';
import { calculateInitialScrollIndex, generateWeekDayNames, groupDatesIntoWeeks } from './week-dates';

/**
 * A date and time without a zone is read as local time, so the tests mean the same day wherever
 * they run.
 */
const at = (text: string) => new Date(`${text}:00`);

afterEach(() => jest.useRealTimers());

// The page is the whole days since the start, divided by 7 and rounded down: 5 May is 42 days on,
// page 6, and 23 March is -1 day, which gives -1 and not 0.
test.each([
  { date: '2025-03-24T00:00', page: 0 },
  { date: '2025-03-30T23:30', page: 0 }, // clocks go forward in much of Europe
  { date: '2025-03-31T00:00', page: 1 },
  { date: '2025-04-07T09:00', page: 2 },
  { date: '2025-03-23T23:00', page: -1 },
  { date: '2025-05-05T00:00', page: 6 },
])('$date is on page $page of a strip from 24 March', ({ date, page }) => {
  expect(calculateInitialScrollIndex(at(date), at('2025-03-24T00:00'))).toBe(page);
});

test('the last week is filled up across the end of a month', () => {
  const weeks = groupDatesIntoWeeks([at('2025-02-27T00:00'), at('2025-02-28T00:00')]);
  expect(weeks.map((week) => week.map((date) => date.getDate()))).toEqual([[27, 28, 1, 2, 3, 4, 5]]);
});

test('speaks Turkish, though there are no texts in it', () => {
  const monday = at('2025-06-02T00:00');
  const names = generateWeekDayNames(monday, monday, monday, 'tr').map(({ name }) => name);
  expect(names).toEqual(['Pts', 'Sal', 'Çar', 'Per', 'Cum', 'Cts', 'Paz']);
});

/**
 * One flag per day on the strip, in order, with the filled-up days at the end included.
 */
const enabledDays = () =>
  screen.getAllByRole('radio').map(({ props }) => !props.accessibilityState?.disabled);

// Thirty days from Monday need five pages, or 35 radios. The last 5 only fill up the week and stay
// disabled, whatever day it is.
test.each([
  { day: 'Monday', now: '2025-06-02T10:00', past: 0 },
  { day: 'Wednesday', now: '2025-06-04T10:00', past: 2 },
  { day: 'Sunday', now: '2025-06-08T23:59', past: 6 },
])('on a $day, $past days of the week have passed', ({ now, past }) => {
  jest.useFakeTimers({ now: at(now) });
  render(<WeekCalendar onDateSelect={() => {}} />);
  expect(enabledDays()).toEqual([
    ...Array(past).fill(false),
    ...Array(30 - past).fill(true),
    ...Array(5).fill(false),
  ]);
});

test('a day past midnight can no longer be chosen', () => {
  jest.useFakeTimers({ now: at('2025-06-04T23:59') });
  render(<WeekCalendar onDateSelect={() => {}} />);
  // 61 seconds lead from 23:59:00 on Wednesday to one second past midnight, so Thursday, at index
  // 3, is the first day left.
  act(() => jest.advanceTimersByTime(61_000));
  expect(enabledDays().indexOf(true)).toBe(3);
});

test('reports a chosen day, and goes back to that of a caller who does not take it', () => {
  jest.useFakeTimers({ now: at('2025-06-04T10:00') });
  const onDateSelect = jest.fn();
  const { rerender } = render(<WeekCalendar onDateSelect={onDateSelect} />);
  const friday = () => screen.getByRole('radio', { name: 'Friday, 6 June' });
  fireEvent.press(friday());
  expect(onDateSelect).toHaveBeenCalledWith(at('2025-06-06T00:00'));
  expect(friday()).toBeChecked();

  // Counted from Monday 2 June, 1 July is the thirtieth day, the last that is on offer without the
  // strip growing.
  rerender(<WeekCalendar selectedDate={at('2025-07-01T12:00')} onDateSelect={onDateSelect} />);
  expect(screen.getByRole('radio', { name: 'Tuesday, 1 July' })).toBeChecked();
  expect(screen.getByText('Jun')).toBeTruthy(); // the month of the week's Monday
  // The press selects Friday for a moment; the effect then finds that `selectedDate` still says 1
  // July and puts that back.
  fireEvent.press(friday());
  expect(friday()).not.toBeChecked();
});

// By itself the strip would end on 1 July. Choosing 8 July extends it, and going back to 7 July
// must not shorten it. 9 July is there merely to fill up the week, hence disabled.
test('reaches as far as its caller has chosen, also once another day is', () => {
  jest.useFakeTimers({ now: at('2025-06-08T10:00') });
  const { rerender } = render(<WeekCalendar selectedDate={at('2025-06-08T10:00')} onDateSelect={() => {}} />);
  for (const selectedDate of [at('2025-07-08T00:00'), at('2025-07-07T00:00')]) {
    rerender(<WeekCalendar selectedDate={selectedDate} onDateSelect={() => {}} />);
    expect(screen.getByRole('radio', { name: 'Tuesday, 8 July' })).toBeEnabled();
  }
  expect(screen.getByRole('radio', { name: 'Wednesday, 9 July' })).toBeDisabled();
});

test('the label follows the pager once it has come to rest', () => {
  jest.useFakeTimers({ now: at('2025-06-25T10:00') });
  render(<WeekCalendar onDateSelect={() => {}} />);
  const scrollTo = (pages: number) => {
    const contentOffset = { x: pages * WEEK_WIDTH, y: 0 };
    // The event is fired at a day and climbs to the nearest `onScroll` above it, the pager's.
    fireEvent.scroll(screen.getByRole('radio', { checked: true }), { nativeEvent: { contentOffset } });
    // Longer than the 100 ms for which the calendar waits after the last scroll event.
    act(() => jest.advanceTimersByTime(200));
  };
  // At 0.6 the pager stands between two pages, so the label stays. Page 2 begins on 7 July, two
  // weeks after Monday 23 June.
  scrollTo(0.6);
  expect(screen.getByText('Jun')).toBeTruthy();
  scrollTo(2);
  expect(screen.getByText('Jul')).toBeTruthy();
});
