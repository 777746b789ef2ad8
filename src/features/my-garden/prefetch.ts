import { type Prefetch, prefetch } from '@/core/prefetch';
import { myGardenAPI } from './endpoints';

export const prefetchGardenGroups: Prefetch = () =>
  prefetch(myGardenAPI.endpoints.getGardenGroups, undefined);
export const prefetchGardenPlants: Prefetch = () =>
  prefetch(myGardenAPI.endpoints.getGardenPlants, undefined);
