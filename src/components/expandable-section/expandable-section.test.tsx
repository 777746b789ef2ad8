/*
 * Checks the grid's toggle through the letters on screen, in order, and the calls to its listener.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../text/text';
import { ExpandableSection } from './expandable-section';

const Letter = ({ letter }: { letter: string }) => <Text testID="item">{letter}</Text>;

/**
 * Turns a string into one item per letter. With three to a row, the first four letters make the
 * rows abc and d, so the tests also cover a row that is not full.
 */
const show = (letters: string, onChange?: (isExpanded: boolean) => void) =>
  render(
    <ExpandableSection
      data={[...letters].map((letter) => ({ letter }))}
      RenderComponent={Letter}
      keyExtractor={({ letter }, index) => `${letter}${index}`}
      perRowItemCount={3}
      onChange={onChange}
    />,
  );

/**
 * Joins the letters across rows, so the tests see the order and not the grouping.
 */
const shownLetters = () =>
  screen
    .getAllByTestId('item')
    .map(({ children }) => children[0])
    .join('');

test('shows four items, then all, then four again', () => {
  const onChange = jest.fn();
  show('abcdefg', onChange);
  expect(shownLetters()).toBe('abcd');

  fireEvent.press(screen.getByText('Show More'));
  expect(shownLetters()).toBe('abcdefg');

  fireEvent.press(screen.getByText('Show Less'));
  expect(shownLetters()).toBe('abcd');
  // The listener gets the new state, not the one before the press.
  expect(onChange.mock.calls).toEqual([[true], [false]]);
});

// Four letters equal the default limit, and the toggle needs at least one more.
test('offers no more where there is none', () => {
  show('abcd');
  expect(screen.queryByText('Show More')).toBeNull();
});
