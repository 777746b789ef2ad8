import { useEffect } from 'react';
import { logEvent } from '@/analytics/log-event';

/** Reports that a step is shown. */
export function useLandingEvents(...names: string[]) {
  useEffect(() => {
    for (const name of names) logEvent(name);
  }, []);
}
