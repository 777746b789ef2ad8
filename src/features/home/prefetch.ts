import { type Prefetch, prefetch } from '@/core/prefetch';
import { homeAPI } from './endpoints';

const { getFeaturedPlants, getTrendingPlants, getCategory, getSuggestions } = homeAPI.endpoints;

export const prefetchFeaturedPlants: Prefetch = () => prefetch(getFeaturedPlants, undefined);
export const prefetchTrendingPlants: Prefetch = () => prefetch(getTrendingPlants, undefined);
export const prefetchCategories: Prefetch = () => prefetch(getCategory, undefined);
export const prefetchSuggestions: Prefetch = () => prefetch(getSuggestions, undefined);
