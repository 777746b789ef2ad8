import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';
import { SCREEN_WIDTH } from '@/design-system/tokens/size-rule';
import { Text } from '../text/text';
import { FocusableScroll } from './focusable-scroll';

const data = ['Plant', 'Mushroom', 'Tree'].map((name) => ({ name }));

const Choice: ComponentProps<typeof FocusableScroll<{ name: string }>>['RenderComponent'] = ({
  name,
  isSelected,
  ...events
}) => (
  <Text aria-selected={isSelected} {...events}>
    {name}
  </Text>
);

const measure = (name: string, x: number) =>
  fireEvent(screen.getByText(name), 'layout', { nativeEvent: { layout: { x, width: 100 } } });

test('centres the first choice once all are measured, then whichever is pressed', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockImplementation(() => {});
  const onChange = jest.fn();
  render(
    <FocusableScroll data={data} RenderComponent={Choice} initialSelectionIndex={1} onChange={onChange} />,
  );
  const offset = (x: number) => ({ x: x + 50 - SCREEN_WIDTH / 2, animated: true });

  measure('Plant', 0);
  measure('Mushroom', 300);
  expect(scrollTo).not.toHaveBeenCalled();
  measure('Tree', 600);
  expect(scrollTo).toHaveBeenLastCalledWith(offset(300));

  fireEvent.press(screen.getByText('Tree'));
  expect(scrollTo).toHaveBeenLastCalledWith(offset(600));
  expect(onChange).toHaveBeenCalledWith(data[2]);
  expect(screen.getByText('Tree')).toBeSelected();
  expect(screen.getByText('Mushroom')).not.toBeSelected();
});
