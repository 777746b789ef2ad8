import { fireEvent, render, screen } from '@testing-library/react-native';
import { Calendar } from './calendar';

afterEach(() => jest.useRealTimers());

const dayButton = (name: string) => screen.getByRole('checkbox', { name });
const markedDays = () =>
  screen.getAllByRole('checkbox', { checked: true }).map(({ props }) => props.accessibilityLabel);

test.each([
  {
    title: 'backwards, then anew inside',
    presses: [10, 3, 5],
    reports: [
      ['2025-06-10', null],
      ['2025-06-03', '2025-06-10'],
      ['2025-06-05', null],
    ],
    marked: ['5 June 2025'],
  },
  {
    title: 'the same day twice, then on from it',
    presses: [10, 10, 12],
    reports: [
      ['2025-06-10', null],
      ['2025-06-10', '2025-06-10'],
      ['2025-06-10', '2025-06-12'],
    ],
    marked: ['10 June 2025', '11 June 2025', '12 June 2025'],
  },
])('a range chosen $title', ({ presses, reports, marked }) => {
  jest.useFakeTimers({ now: new Date('2025-06-15T12:00:00') });
  const onDateRangeSelected = jest.fn();
  render(<Calendar onDateRangeSelected={onDateRangeSelected} />);
  for (const day of presses) fireEvent.press(dayButton(`${day} June 2025`));
  expect(onDateRangeSelected.mock.calls).toEqual(reports);
  expect(markedDays()).toEqual(marked);
});

test('a range reaches over months of any length', () => {
  jest.useFakeTimers({ now: new Date('2025-01-31T12:00:00') });
  const onDateRangeSelected = jest.fn();
  render(<Calendar onDateRangeSelected={onDateRangeSelected} />);
  fireEvent.press(dayButton('28 January 2025'));
  fireEvent.press(screen.getByRole('button', { name: 'February 2025' }));
  fireEvent.press(dayButton('3 February 2025'));
  expect(onDateRangeSelected).toHaveBeenLastCalledWith('2025-01-28', '2025-02-03');
  expect(markedDays()).toEqual(['1 February 2025', '2 February 2025', '3 February 2025']);
  fireEvent.press(screen.getByRole('button', { name: 'March 2025' }));
  expect(screen.getByText('March 2025')).toBeTruthy();
});
