import { canOpenLink, openLink } from '@/platform/links';
import { isStoreReviewAvailable, requestStoreReview } from '@/platform/store-review';

/** Asks the store for its review prompt. True means requested: whether it shows is the store's decision. */
export async function requestReview(): Promise<boolean> {
  try {
    if (!(await isStoreReviewAvailable())) return false;
    await requestStoreReview();
    return true;
  } catch (error) {
    console.error('Error requesting review:', error);
    return false;
  }
}

/** Opens the application's page in the store, where a review can be written. */
export async function requestWriteReview({
  playStoreAppUrl,
}: {
  appStoreAppUrl: string;
  playStoreAppUrl: string;
}) {
  // The address already names the application in its query.
  const address = `${playStoreAppUrl}&showAllReviews=true`;
  try {
    if (!(await canOpenLink(address))) return false;
    await openLink(address);
    return true;
  } catch (error) {
    console.error('Error opening URL:', error);
    return false;
  }
}
