import { auth } from '@/platform/identity';
import { getState } from './app-store';
import { ensureUser } from './identity/sign-in';
import { isTimeToRepeatReadings, repeatFailedReadings } from './prefetch';

/** Makes up for what failed, the sign-in at the start included, now that it may succeed. */
export async function catchUp() {
  // Until then start-up itself is at it.
  if (!getState().analytics.isAppInitialized) return;
  try {
    await ensureUser();
    repeatFailedReadings();
  } catch (error) {
    console.log('Still nobody signed in:', error);
  }
}

/** For somebody who was told of an outage: was it the sign-in's, every further request would fail, too. */
export async function catchUpOnSignIn() {
  if (!auth.currentUser) await catchUp();
}

/** For somebody who looks again, which they may do every second: a server in trouble is given time. */
export function catchUpInTime() {
  if (isTimeToRepeatReadings()) void catchUp();
}
