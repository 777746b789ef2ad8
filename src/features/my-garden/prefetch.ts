import { type Prefetch, prefetch } from '@/core/prefetch';
import { myGardenAPI, sendPendingRemoval } from './endpoints';

export const prefetchGardenGroups: Prefetch = () =>
  prefetch(myGardenAPI.endpoints.getGardenGroups, undefined);
export const prefetchGardenPlants: Prefetch = async () => {
  // The application may have been closed while a removal could still be undone.
  await sendPendingRemoval();
  await prefetch(myGardenAPI.endpoints.getGardenPlants, undefined);
};
