import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Slider } from './slider';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('reports the value once it stands still, in whatever range it then is', () => {
  const onChange = jest.fn();
  const slider = (min: number, max: number) => (
    <Slider start={27.5} min={min} max={max} onChange={onChange} unit="cm" />
  );
  const { rerender } = render(slider(5, 50));
  wait(150);
  expect(onChange).not.toHaveBeenCalled();
  wait(50);
  expect(onChange.mock.calls).toEqual([[28]]);

  rerender(slider(2, 20)); // the knob stays in the middle
  wait(200);
  expect(onChange.mock.calls).toEqual([[28], [11]]);
});

test('a screen reader moves it by one, as far as its ends', () => {
  const onChange = jest.fn();
  render(<Slider start={99} onChange={onChange} />);
  const knob = screen.getByRole('slider');
  for (let step = 0; step < 3; step += 1) {
    fireEvent(knob, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  }
  wait(200);
  expect(onChange.mock.calls).toEqual([[100]]);
  expect(knob).toHaveAccessibilityValue({ now: 100, text: '100%' });
});
