import { useEffect } from 'react';
import { catchUp, catchUpInTime, catchUpOnSignIn, isBehind, SHORTEST_PAUSE } from '@/core/catch-up';
import { getAppState, onAppStateChange } from '@/platform/app-state';
import { onConnectionChange } from '@/platform/connectivity';

const LONGEST_PAUSE = 300_000;

/**
 * After a journey Hermes, the engine on phones, would go on in the time zone of before (react-native#55467): it keeps
 * the offsets of the 32 periods asked for last, and looks at the phone's zone only for a moment outside them. Asking
 * for far more than 32 at random, from 1970 to 2033, drops whatever it has kept.
 */
function noticeJourney() {
  for (let count = 0; count < 99; count++) new Date(Math.random() * 2e12).getTimezoneOffset();
}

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
        // Before others who hear of the return read a date: those within the layout listen later.
        noticeJourney();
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
