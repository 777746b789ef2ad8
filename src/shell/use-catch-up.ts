import { useEffect } from 'react';
import { catchUp, catchUpInTime, catchUpOnSignIn, isBehind, SHORTEST_PAUSE } from '@/core/catch-up';
import { getAppState, onAppStateChange } from '@/platform/app-state';
import { onConnectionChange } from '@/platform/connectivity';

const LONGEST_PAUSE = 300_000;

/**
 * Catches up on what failed as soon as there is a connection, or somebody who looks. Whoever stays where they are need
 * not do anything: it tries again by itself, in growing pauses.
 */
export function useCatchUp() {
  useEffect(() => {
    let isConnected: boolean | null = null;
    let timer: ReturnType<typeof setTimeout>;
    const tryAgainIn = (pause: number) => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        const isTrying = isConnected && getAppState() === 'active' && isBehind();
        if (isTrying) void catchUp();
        tryAgainIn(isTrying ? Math.min(2 * pause, LONGEST_PAUSE) : SHORTEST_PAUSE);
      }, pause);
    };
    const stops = [
      onConnectionChange((connection) => {
        const wasConnected = isConnected;
        isConnected = connection.isConnected;
        if (!isConnected) return;
        void catchUp();
        // Phones also report that the line has become a little better or worse.
        if (!wasConnected) tryAgainIn(SHORTEST_PAUSE);
      }),
      onAppStateChange((state) => {
        if (state !== 'active') return;
        void catchUpOnSignIn().then(catchUpInTime);
        tryAgainIn(SHORTEST_PAUSE);
      }),
      () => clearTimeout(timer),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}
