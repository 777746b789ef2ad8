import { userAPI } from '@/core/identity/endpoints';
import { type Prefetch, prefetch } from '@/core/prefetch';

export const prefetchCredits: Prefetch = () => prefetch(userAPI.endpoints.getCredits, undefined);
