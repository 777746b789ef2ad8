import { useRef } from 'react';

/** Runs one action at a time. What is asked for meanwhile, most often by a second press, is dropped. */
export function useOneAtATime() {
  const isRunning = useRef(false);
  return async (action: () => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    await action().finally(() => {
      isRunning.current = false;
    });
  };
}
