/*
 * Ties the shared prefetch helper to the tags query.
 */
import { prefetchOf } from '@/core/prefetch';
import { plantFinderAPI } from './endpoints';

export const prefetchTags = prefetchOf(plantFinderAPI.endpoints.getTags);
