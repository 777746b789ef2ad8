import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { ProgressBar, type ProgressBarHandle } from './progress-bar';
import { toFraction } from './to-fraction';

test.each([
  [0.3, 0.3],
  [0.5, 0.5],
  [1, 1],
  [1.5, 0.015],
  [45, 0.45],
  [50, 0.5],
  [100, 1],
  [250, 1],
  [-2, 0],
  [-5, 0],
  [Number.NaN, 0],
  [Number.POSITIVE_INFINITY, 0],
])('%d fills %d of the bar', (value, fraction) => {
  expect(toFraction(value)).toBe(fraction);
});

test('reports once: when full, or when it is cut short', () => {
  jest.useFakeTimers();
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const onFull = jest.fn();
  render(<ProgressBar onProgressAnimationCompleted={onFull} />);
  wait(1900);
  expect(onFull).not.toHaveBeenCalled();
  wait(200);
  expect(onFull).toHaveBeenCalledTimes(1);

  const onCut = jest.fn();
  const bar = createRef<ProgressBarHandle>();
  const { unmount } = render(<ProgressBar ref={bar} onProgressAnimationCompleted={onCut} />);
  wait(500);
  act(() => bar.current?.setProgress(0.3));
  wait(50);
  expect(onCut).toHaveBeenCalledTimes(1);
  wait(5000);
  unmount();
  wait(100);
  expect(onCut).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
