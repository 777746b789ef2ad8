import { getState } from '@/core/app-store';
import { delay } from '@/core/delay';
import { fetchScreens } from '../late-screen';

const home = () => import('@/features/home');

/** In the order in which a user is likely to open them. */
const parts = [
  home,
  () => import('@/features/identification'),
  () => import('@/components/sheet/bottom-sheet'),
  () => import('@/features/catalogue'),
  () => import('@/features/my-garden'),
  () => import('@/features/reminders'),
  () => import('@/features/ask-botanist'),
  () => import('@/features/account'),
  () => import('@/features/tools'),
];

/** Called while the splash shows, so that the first screen draws at once instead of after a blank moment. */
export async function fetchFirstScreen() {
  try {
    const { onboardingComplete } = getState().analytics;
    await fetchScreens(onboardingComplete ? home : () => import('@/features/onboarding'));
  } catch {
    // It is asked for again when it opens.
  }
}

/**
 * Fetches what start-up left out, one part after the other while nothing else happens: no screen keeps anybody
 * waiting the first time, or fails to open because the connection is gone by then.
 */
export async function fetchFeatures() {
  // The first screen comes first.
  await delay(1000);
  try {
    for (const fetchPart of parts) {
      await idle();
      await fetchScreens(fetchPart);
    }
  } catch {
    // Without a connection each comes when its first screen opens.
  }
}

const idle = () => new Promise<unknown>((resolve) => (globalThis.requestIdleCallback ?? setTimeout)(resolve));
