import { useEffect, useRef } from 'react';

/** Calls `action` with the latest value only, once `delay` has passed without another; never after unmounting. */
export function useDebounced<Value>(action: (value: Value) => void, delay: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(action);
  useEffect(() => {
    latest.current = action;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return (value: Value) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(value), delay);
  };
}
