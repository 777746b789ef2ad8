import { type Prefetch, prefetch } from '@/core/prefetch';
import { homeAPI } from './endpoints';

export const prefetchSuggestions: Prefetch = () => prefetch(homeAPI.endpoints.getSuggestions, undefined);
