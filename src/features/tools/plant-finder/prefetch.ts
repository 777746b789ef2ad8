import { type Prefetch, prefetch } from '@/core/prefetch';
import { plantFinderAPI } from './endpoints';

export const prefetchTags: Prefetch = () => prefetch(plantFinderAPI.endpoints.getTags, undefined);
