import { phone } from './phone';

export const isStoreReviewAvailable = async (): Promise<boolean> => phone.storeReview;
export const requestStoreReview = async (): Promise<void> => {
  phone.reviewRequests += 1;
};
