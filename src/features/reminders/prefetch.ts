import { dispatch } from '@/core/app-store';
import { userAPI } from '@/core/identity/endpoints';
import type { Prefetch } from '@/core/prefetch';
import { getNotificationToken } from './push/push-notifications';

/** Tells the server where this device's reminders go. */
export const sendNotificationToken: Prefetch = async () => {
  const notificationToken = await getNotificationToken();
  if (notificationToken) dispatch(userAPI.endpoints.setNotificationToken.initiate({ notificationToken }));
};
