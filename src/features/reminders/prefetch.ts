import { dispatch } from '@/core/app-store';
import { onAccountChange } from '@/core/identity/account-change';
import { userAPI } from '@/core/identity/endpoints';
import { quietly } from '@/core/maintenance/quiet-requests';
import { type Prefetch, prefetchOf } from '@/core/prefetch';
import { remindersAPI } from './endpoints';
import { getNotificationToken } from './push/push-notifications';

export const prefetchReminders = prefetchOf(remindersAPI.endpoints.getReminders);

/** Tells the server where this device's reminders go. */
export const sendNotificationToken: Prefetch = async () => {
  const notificationToken = await getNotificationToken();
  if (!notificationToken) return;
  quietly(dispatch(userAPI.endpoints.setNotificationToken.initiate({ notificationToken })));
};

onAccountChange({ after: sendNotificationToken });
