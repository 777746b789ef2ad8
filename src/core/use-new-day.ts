import { useEffect, useEffectEvent } from 'react';
import { getAppState, onAppStateChange } from '@/platform/app-state';
import { onConnectionChange } from '@/platform/connectivity';
import { getState } from './app-store';

const getDay = () => {
  const now = new Date();
  return `${now.toDateString()}, ${now.getTimezoneOffset()}`;
};

/**
 * For what was asked once and holds for a day: phones keep an application in memory for weeks. Calls back when somebody
 * looks at it on another day than before, or in another time zone, once there is a connection.
 */
export function useNewDay(onNewDay: () => void) {
  const report = useEffectEvent(onNewDay);

  useEffect(() => {
    let day = getDay();
    let isConnected: boolean | null = null;
    const look = () => {
      // Until then, start-up itself asks for everything.
      const isInUse = getAppState() === 'active' && getState().analytics.isAppInitialized;
      if (!isInUse || !isConnected || day === getDay()) return;
      day = getDay();
      report();
    };
    const stops = [
      onConnectionChange((connection) => {
        isConnected = connection.isConnected;
        look();
      }),
      onAppStateChange(look),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}
