import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SearchBar } from './search-bar';

jest.useFakeTimers();
jest.mock('expo-router', () => ({ useIsFocused: () => true }));

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText(/Search/), text);

it('searches once typing has paused, and again when cleared', () => {
  const onSearch = jest.fn();
  render(<SearchBar onSearch={onSearch} />);
  for (const text of ['m', 'mo', 'mon']) {
    type(text);
    wait(150);
  }
  expect(onSearch).not.toHaveBeenCalled();
  wait(50);
  fireEvent.press(screen.getByLabelText('Reset'));
  wait(200);
  expect(onSearch.mock.calls).toEqual([['mon'], ['']]);
});

it('Cancel empties the field and tells only that, a search under way still comes', () => {
  const onSearch = jest.fn();
  const onCancel = jest.fn();
  render(<SearchBar isFocused onSearch={onSearch} onCancel={onCancel} />);
  type('fern');
  fireEvent.press(screen.getByText('Cancel'));
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(screen.getByPlaceholderText(/Search/)).toHaveProp('value', '');
  wait(200);
  expect(onSearch.mock.calls).toEqual([['fern']]);
});

it('drops a search that is under way when the bar goes', () => {
  const onSearch = jest.fn();
  const { unmount } = render(<SearchBar onSearch={onSearch} />);
  type('fern');
  unmount();
  wait(200);
  expect(onSearch).not.toHaveBeenCalled();
});

it('is one button while it only leads to the search, and then its field', () => {
  const onPress = jest.fn();
  const { rerender } = render(<SearchBar onPress={onPress} />);
  expect(screen.queryByPlaceholderText(/Search/)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /Search/ }));
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(<SearchBar isFocused onPress={onPress} />);
  expect(screen.getByPlaceholderText(/Search/)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Search/ })).toBeNull();
});
