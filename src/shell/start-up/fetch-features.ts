import { delay } from '@/core/delay';
import { fetchScreens } from '../late-screen';

/** In the order in which a user is likely to open them. */
const parts = [
  () => import('@/features/home'),
  () => import('@/features/identification'),
  () => import('@/design-system/sheet/bottom-sheet'),
  () => import('@/features/plant-detail'),
  () => import('@/features/my-garden'),
  () => import('@/features/reminders'),
  () => import('@/features/ask-botanist'),
  () => import('@/features/account'),
  () => import('@/features/tools'),
];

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
