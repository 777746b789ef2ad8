/*
 * Starts the social SDK only after the tracking choice is set; a rejection there prevents the
 * start.
 */
import { initializeSocial, setAdvertiserTracking } from '@/platform/social';

export { logSocialEvent as logToFacebook } from '@/platform/social';

export async function facebook(isTrackingAllowed = true) {
  await setAdvertiserTracking(isTrackingAllowed);
  initializeSocial();
}
