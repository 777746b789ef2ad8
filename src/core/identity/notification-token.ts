import { crashlytics } from '@/platform/crash-reports';
import { getPushToken } from '@/platform/push';
import { dispatch, getState } from '../app-store';
import { quietly } from '../maintenance/quiet-requests';
import { onAccountChange } from './account-change';
import { userAPI } from './endpoints';

const { setNotificationToken } = userAPI.endpoints;

/** One key for all calls, so that the store keeps how the latest went. */
const LAST_TELLING = 'notificationToken';

export async function getNotificationToken(): Promise<string | null> {
  try {
    return await getPushToken();
  } catch (error) {
    crashlytics.recordError(error, 'getNotificationToken :: [CATCH]');
    return null;
  }
}

/** Tells the server where this device's reminders go. */
export async function sendNotificationToken() {
  const notificationToken = await getNotificationToken();
  if (!notificationToken) return;
  quietly(dispatch(setNotificationToken.initiate({ notificationToken }, { fixedCacheKey: LAST_TELLING })));
}

/** Whether the server lacks the token: then no reminder reaches anybody who doesn't open the application. */
export const isNotificationTokenUntold = () => setNotificationToken.select(LAST_TELLING)(getState()).isError;

onAccountChange({ after: sendNotificationToken });
