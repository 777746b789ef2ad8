import { useEffect } from 'react';
import { getState } from '@/core/app-store';
import { ensureUser } from '@/core/identity/sign-in';
import { repeatFailedPrefetches } from '@/core/prefetch';
import { onAppStateChange } from '@/platform/app-state';
import { onConnectionChange } from '@/platform/connectivity';
import { auth } from '@/platform/identity';

/** Makes up for what start-up could not do without a connection, as soon as there may be one. */
export function useCatchUp() {
  useEffect(() => {
    const stops = [
      onConnectionChange(({ isConnected }) => isConnected && catchUp()),
      onAppStateChange((state) => state === 'active' && catchUp()),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}

/** For somebody who was told of an outage: was it the sign-in's, every further request would fail, too. */
export async function catchUpOnSignIn() {
  if (!auth.currentUser) await catchUp();
}

async function catchUp() {
  // Until then start-up itself is at it.
  if (!getState().analytics.isAppInitialized) return;
  try {
    await ensureUser();
    repeatFailedPrefetches();
  } catch (error) {
    console.log('Still nobody signed in:', error);
  }
}
