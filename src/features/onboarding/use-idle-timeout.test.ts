/*
 * Tests the idle timer hook by itself, under fake timers: which callback it calls, what restarts
 * it, what silences it, and how repeating waits for a slow callback.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useIdleTimeout } from './use-idle-timeout';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Starts from an enabled timer of 1000 ms. `initialProps` is returned so that a test can render
 * again with a single option changed.
 */
function start(options: Partial<Parameters<typeof useIdleTimeout>[0]> = {}) {
  const onCallback = jest.fn();
  const initialProps = { enabled: true, idleTimeout: 1000, onCallback, ...options };
  return { onCallback, ...renderHook(useIdleTimeout, { initialProps }), initialProps };
}
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

it('calls what the latest render gave, once', async () => {
  const { rerender, initialProps, onCallback } = start();
  const latest = jest.fn();
  rerender({ ...initialProps, onCallback: latest });
  await pass(5000);
  expect(latest).toHaveBeenCalledTimes(1);
  expect(onCallback).not.toHaveBeenCalled();
});

it('starts afresh when told to, and when its time changes', async () => {
  const { result, rerender, initialProps, onCallback } = start();
  await pass(900);
  result.current.startIdleTimeout();
  await pass(900);
  // By now 1800 ms have passed without a call, because the restart at 900 began a new second. The
  // new duration starts the count again, so the call is due at 3800, and 3700 is still quiet.
  rerender({ ...initialProps, idleTimeout: 2000 });
  await pass(1900);
  expect(onCallback).not.toHaveBeenCalled();
  await pass(100);
  expect(onCallback).toHaveBeenCalledTimes(1);
});

it.each([
  ['cleared', ({ result }: ReturnType<typeof start>) => result.current.clearIdleTimeout()],
  [
    'switched off',
    ({ rerender, initialProps }: ReturnType<typeof start>) => rerender({ ...initialProps, enabled: false }),
  ],
  ['no longer on screen', ({ unmount }: ReturnType<typeof start>) => unmount()],
])('keeps quiet once %s', async (_, stop) => {
  // Stopped halfway through its first wait. With `repeat` on, a stop that failed would let several
  // calls through in the 5000 ms that follow.
  const timer = start({ repeat: true });
  await pass(500);
  stop(timer);
  await pass(5000);
  expect(timer.onCallback).not.toHaveBeenCalled();
});

it('repeats only after the callback has settled, and not for a screen that has gone', async () => {
  // Takes the resolver of the latest call's promise, so the test decides when each callback
  // finishes.
  let settle = () => {};
  const onCallback = jest.fn(() => new Promise<void>((resolve) => (settle = resolve)));
  const { unmount } = start({ onCallback, repeat: true });
  await pass(5000);
  expect(onCallback).toHaveBeenCalledTimes(1);
  settle();
  await pass(1000);
  expect(onCallback).toHaveBeenCalledTimes(2);
  unmount();
  // The second callback finishes after the unmount, which must not start a third wait.
  settle();
  await pass(5000);
  expect(onCallback).toHaveBeenCalledTimes(2);
});
