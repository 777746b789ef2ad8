import { useEffect, useEffectEvent } from 'react';
import { logEvent } from '@/analytics/log-event';

/** Reports that a step is shown. */
export function useLandingEvents(...names: string[]) {
  const report = useEffectEvent(() => {
    for (const name of names) logEvent(name);
  });
  useEffect(() => report(), []);
}
