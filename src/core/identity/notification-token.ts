import { crashlytics } from '@/platform/crash-reports';
import { getPushToken } from '@/platform/push';
import { dispatch, getState } from '../app-store';
import { quietly } from '../maintenance/quiet-requests';
import { onAccountChange } from './account-change';
import { userAPI } from './endpoints';

const { setNotificationToken } = userAPI.endpoints;

/** By which the store keeps the last telling only. */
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

/** Without it, no reminder reaches somebody who doesn't open the application. */
export const isNotificationTokenUntold = () => setNotificationToken.select(LAST_TELLING)(getState()).isError;

onAccountChange({ after: sendNotificationToken });
