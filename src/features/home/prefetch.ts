import { type Prefetch, prefetch } from '@/core/prefetch';
import { homeAPI } from './endpoints';

export const prefetchFeaturedPlants: Prefetch = () =>
  prefetch(homeAPI.endpoints.getFeaturedPlants, undefined);

export const prefetchSuggestions: Prefetch = () => prefetch(homeAPI.endpoints.getSuggestions, undefined);
