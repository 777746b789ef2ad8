import { isAvailableAsync, requestReview } from 'expo-store-review';

export const isStoreReviewAvailable = (): Promise<boolean> => isAvailableAsync();

/** Asks the store to show its review prompt; whether it does is the store's decision. */
export const requestStoreReview = (): Promise<void> => requestReview();
