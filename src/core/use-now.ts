import { useEffect, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';

/**
 * The present moment, for whatever tells of time: phones keep a screen for weeks. It moves on when somebody looks again
 * and when a day begins, not with every tick of the clock.
 */
export function useNow(): Date {
  const [now, setNow] = useState(() => new Date());

  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state === 'active') setNow(new Date());
      }),
    [],
  );
  useEffect(() => {
    const midnight = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
    const timer = setTimeout(() => setNow(new Date()), midnight.getTime() - Date.now());
    return () => clearTimeout(timer);
  }, [now]);

  return now;
}
