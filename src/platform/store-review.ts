import { isAvailableAsync, requestReview } from 'expo-store-review';
import { nextReturn } from './app-state';

export const isStoreReviewAvailable = (): Promise<boolean> => isAvailableAsync();

/**
 * Asks the store to show its review prompt; whether it does is the store's decision. A prompt that was left by the home
 * key never answers, so whoever returns has done with it.
 */
export const requestStoreReview = (): Promise<void> => Promise.race([requestReview(), nextReturn()]);
