import { loadSheets } from '@/components/sheet/late';
import { getState } from '@/core/app-store';
import { delay } from '@/core/delay';
import { type FeatureName, fetchFeature } from '../late-features';

/** In the order in which a user is likely to open them. */
const features: FeatureName[] = [
  'home',
  'identification',
  'catalogue',
  'my-garden',
  'reminders',
  'ask-botanist',
  'account',
  'tools',
];

/** Called while the splash shows, so that the first screen draws at once instead of after a blank moment. */
export async function fetchFirstScreen() {
  try {
    await fetchFeature(getState().analytics.onboardingComplete ? 'home' : 'onboarding');
  } catch {
    // The screen is asked for again when it opens.
  }
}

/**
 * Fetches what start-up left out, and lets one feature after the other run while nothing else happens: no screen keeps
 * anybody waiting the first time, or fails to open because the connection is gone by then.
 */
export async function fetchFeatures() {
  // The first screen comes first.
  await delay(1000);
  try {
    await idle();
    await loadSheets();
    for (const name of features) {
      await idle();
      await fetchFeature(name);
    }
  } catch {
    // Without a connection each comes when its first screen opens.
  }
}

const idle = () => new Promise<unknown>((resolve) => (globalThis.requestIdleCallback ?? setTimeout)(resolve));
