import { logInitializerFunnelEvent } from '@/analytics/funnel';
import { FunnelEventStep } from '@/analytics/funnel-steps';
import { crashlytics } from '@/platform/crash-reports';
import { auth, getIdToken, onIdTokenChanged, type User } from '@/platform/identity';
import { dispatch, getState } from '../app-store';
import { getUserIdForProviders } from '../user-id-for-providers';
import { ensureUser, followAccount } from './account-change';
import { clearAuthToken, setAuthToken } from './auth-slice';
import { setIsUserAnonymous } from './user-slice';

/** Everybody has an account from the first start on, if only an anonymous one. */
export async function signIn() {
  onIdTokenChanged(auth, keepToken);

  const user = await ensureUser();
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_SIGNED_IN_ANONYMOUSLY);
  dispatch(setIsUserAnonymous(user?.isAnonymous ?? true));

  const userId = getUserIdForProviders();
  if (userId) crashlytics.setUserId(userId).catch(() => {});
  logInitializerFunnelEvent(FunnelEventStep.FIRABASE_SET_CRASHLYTICS_USER_ID);
}

async function keepToken(user: User | null) {
  followAccount();
  dispatch(setIsUserAnonymous(user?.isAnonymous ?? true));
  if (getState().auth.userId !== user?.uid) dispatch(clearAuthToken());
  if (!user) return;
  try {
    const token = await getIdToken(user);
    // Somebody else may have signed in while the token was on its way.
    if (user.uid === auth.currentUser?.uid) dispatch(setAuthToken({ token, userId: user.uid }));
  } catch (error) {
    // In a dead spot it ends late: the user may long have another token, and keeps it.
    console.error('Error handling ID token change', error);
  }
}
