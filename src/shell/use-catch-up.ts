import { useEffect } from 'react';
import { catchUp, catchUpInTime, catchUpOnSignIn } from '@/core/catch-up';
import { onAppStateChange } from '@/platform/app-state';
import { onConnectionChange } from '@/platform/connectivity';

/** Catches up on start-up as soon as there is a connection, or somebody who looks. */
export function useCatchUp() {
  useEffect(() => {
    const stops = [
      onConnectionChange(({ isConnected }) => isConnected && catchUp()),
      onAppStateChange((state) => state === 'active' && catchUpOnSignIn().then(catchUpInTime)),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}
