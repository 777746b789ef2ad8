import { useEffect } from 'react';
import { getState } from '@/core/app-store';
import { getUtcOffset } from '@/core/utc-offset';
import { getAppState, onAppStateChange } from '@/platform/app-state';
import { onConnectionChange } from '@/platform/connectivity';

const getDay = () => `${new Date().toDateString()}, ${getUtcOffset()}`;

/**
 * Phones keep an application in memory for weeks. Calls back when somebody looks at it on another day than before, or in
 * another time zone, once there is a connection.
 */
export function useNewDay(onNewDay: () => void) {
  useEffect(() => {
    let day = getDay();
    let isConnected: boolean | null = null;
    const look = () => {
      // Until then start-up itself is at it.
      const isUsed = getAppState() === 'active' && getState().analytics.isAppInitialized;
      if (!isUsed || !isConnected || day === getDay()) return;
      day = getDay();
      onNewDay();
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
  }, [onNewDay]);
}
