import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { getState } from './app-store';

/** From when on somebody has been away, in milliseconds, and not just read a message. */
const AWAY_AFTER = 60_000;

/** For what another device may have changed meanwhile: calls back when somebody takes the application up again. */
export function useReturn(onReturn: () => void) {
  const report = useEffectEvent(onReturn);

  useEffect(() => {
    let leftAt: number | undefined;
    return onAppStateChange((state) => {
      if (state !== 'active') {
        leftAt ??= Date.now();
        return;
      }
      const wasAway = leftAt !== undefined && Date.now() - leftAt > AWAY_AFTER;
      leftAt = undefined;
      // Until then, start-up itself asks for everything.
      if (wasAway && getState().analytics.isAppInitialized) report();
    });
  }, []);
}
