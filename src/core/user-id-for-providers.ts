import { auth } from '@/platform/identity';
import { getState } from './app-store';

/** The id under which outside services know the user: the account's, or the device's until there is one. */
export function getUserIdForProviders(): string | null {
  const user = auth.currentUser;
  const deviceUserId = getState().user.userId;
  return user && !user.isAnonymous ? user.uid || deviceUserId : deviceUserId;
}
