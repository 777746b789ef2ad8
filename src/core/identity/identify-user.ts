import { setAppsFlyerUserId } from '@/analytics/attribution';
import { setClarityUserId } from '@/analytics/session-recording';
import { setCrashlyticsUserId, setFirebaseAnalyticsUserId } from '../cloud-services';
import { getUserIdForProviders } from '../user-id-for-providers';

/** Tells every outside service who the user is. */
export async function identifyUser() {
  const userId = getUserIdForProviders();
  if (!userId) return;
  await setCrashlyticsUserId(userId);
  await setAppsFlyerUserId(userId);
  setClarityUserId(userId);
  await setFirebaseAnalyticsUserId(userId);
}
