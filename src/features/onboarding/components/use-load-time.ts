import { useRef } from 'react';
import { logEvent } from '@/analytics';

/** Reports how long something took from being wanted on screen to being laid out there. */
export function useLoadTime({ enabled = false, eventName }: { enabled?: boolean; eventName?: string }) {
  const start = useRef<number | null>(null);
  const wasEnabled = useRef(false);
  // While rendering: the first layout comes before any effect.
  if (enabled && !wasEnabled.current) start.current = performance.now();
  wasEnabled.current = enabled;

  const measureLoadTime = () => {
    if (start.current === null) return;
    const load_time_ms = Math.round(performance.now() - start.current);
    start.current = null;
    if (eventName) logEvent(eventName, { load_time_ms }, 'all');
  };
  return { measureLoadTime };
}
