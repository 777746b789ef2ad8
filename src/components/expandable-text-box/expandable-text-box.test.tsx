/*
 * Checks the text box on both sides of its length limit.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ExpandableTextBox } from './expandable-text-box';

test('shows a text of 260 characters whole', () => {
  render(<ExpandableTextBox content={'a'.repeat(260)} />);
  expect(screen.getByText('a'.repeat(260))).toBeTruthy();
  expect(screen.queryByText('Learn More')).toBeNull();
});

test('cuts a longer text until the reader wants the rest', () => {
  // One character over the limit: the first 260 show, then a space and the link. The expected
  // string joins them because the link is nested in the same text.
  const long = 'a'.repeat(261);
  render(<ExpandableTextBox content={long} />);
  expect(screen.getByText(`${'a'.repeat(260)} Learn More`)).toBeTruthy();

  // TalkBack finds nothing else within a text.
  fireEvent.press(screen.getByRole('link', { name: 'Learn More' }));
  expect(screen.getByText(`${long} Show Less`)).toBeTruthy();
});
