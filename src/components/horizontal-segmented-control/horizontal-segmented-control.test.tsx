/*
 * Checks which tab is selected when the control keeps the choice itself and when the caller does.
 * The selected tab is found by its accessibility state, so the tests see what a screen reader
 * would be told.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { HorizontalSegmentedControl } from './horizontal-segmented-control';

const tabs = (...labels: string[]) => labels.map((label) => ({ value: label, label }));
const chosen = () => screen.getByRole('tab', { selected: true });

it('keeps its own choice while the list has it, else the default, else the first', () => {
  const onValueChange = jest.fn();
  render(
    <HorizontalSegmentedControl items={tabs('a', 'b', 'c')} defaultValue="b" onValueChange={onValueChange} />,
  );
  expect(chosen()).toHaveTextContent('b');

  // Pressing the tab that is already chosen is not reported, so only "c" shows up in the calls.
  fireEvent.press(screen.getByText('b'));
  fireEvent.press(screen.getByText('c'));
  expect(onValueChange.mock.calls).toEqual([['c']]);
  expect(chosen()).toHaveTextContent('c');

  // "c" has left the list, so the default takes over; in the next list the default is missing too,
  // and the first tab is chosen.
  screen.rerender(<HorizontalSegmentedControl items={tabs('a', 'b')} defaultValue="b" />);
  expect(chosen()).toHaveTextContent('b');
  screen.rerender(<HorizontalSegmentedControl items={tabs('x', 'y')} defaultValue="b" />);
  expect(chosen()).toHaveTextContent('x');
});

it('leaves the choice to the caller that gives one', () => {
  const onValueChange = jest.fn();
  render(
    <HorizontalSegmentedControl items={tabs('a', 'b')} selectedValue="gone" onValueChange={onValueChange} />,
  );
  // The caller's value is not in the list, so the first tab is shown in its place.
  expect(chosen()).toHaveTextContent('a');
  fireEvent.press(screen.getByText('b'));
  expect(onValueChange.mock.calls).toEqual([['b']]);
  // The press was reported, but the caller still passes the same value, so the selection stays.
  expect(chosen()).toHaveTextContent('a');
});
