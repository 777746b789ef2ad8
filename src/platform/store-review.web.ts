import { getPhoneAnswers } from './browser/phone-answers';

/** There is no store behind a browser; a scripted phone may say that there is one. */
export async function isStoreReviewAvailable(): Promise<boolean> {
  return getPhoneAnswers().storeReview ?? false;
}

export async function requestStoreReview(): Promise<void> {}
