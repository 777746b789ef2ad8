import { setAppsFlyerUserId } from '@/analytics/attribution';
import { setClarityUserId } from '@/analytics/session-recording';
import { setAnalyticsCollectionEnabled, setAnalyticsUserId } from '@/platform/analytics';
import { crashlytics } from '@/platform/crash-reports';
import { getUserIdForProviders } from '../user-id-for-providers';

/** Tells every outside service who the user is. */
export async function identifyUser() {
  const userId = getUserIdForProviders();
  if (!userId) return;
  await crashlytics.setUserId(userId);
  await setAppsFlyerUserId(userId);
  setClarityUserId(userId);
  await setAnalyticsUserId(userId);
  await setAnalyticsCollectionEnabled(true);
}
