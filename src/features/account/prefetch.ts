/*
 * Makes the user's credits loadable ahead of the screen that shows them.
 */
import { userAPI } from '@/core/identity/endpoints';
import { prefetchOf } from '@/core/prefetch';

export const prefetchCredits = prefetchOf(userAPI.endpoints.getCredits);
