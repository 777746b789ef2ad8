import { type Prefetch, prefetch, prefetchOf } from '@/core/prefetch';
import { myGardenAPI, sendPendingRemoval } from './endpoints';
import { isUndoOffered } from './undo-toast';

export const prefetchGardenGroups = prefetchOf(myGardenAPI.endpoints.getGardenGroups);
export const prefetchGardenPlants: Prefetch = async (isStart) => {
  // The application may have been closed while a removal could still be undone. Otherwise its toast sends it.
  if (!isUndoOffered()) await sendPendingRemoval();
  await prefetch(myGardenAPI.endpoints.getGardenPlants, undefined, isStart);
};
