import { getState } from '@/core/app-store';
import { type Prefetch, prefetch, prefetchOf } from '@/core/prefetch';
import { myGardenAPI, sendPendingRemoval } from './endpoints';

export const prefetchGardenGroups = prefetchOf(myGardenAPI.endpoints.getGardenGroups);
export const prefetchGardenPlants: Prefetch = async (isStart) => {
  // The application may have been closed while a removal could still be undone. Later on its toast sends it.
  if (!getState().analytics.isAppInitialized) await sendPendingRemoval();
  await prefetch(myGardenAPI.endpoints.getGardenPlants, undefined, isStart);
};
