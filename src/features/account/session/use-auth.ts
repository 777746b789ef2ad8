import { useState } from 'react';
import { Keyboard } from 'react-native';
import { setAdditionalAuthData } from '@/analytics/attribution';
import { dispatch } from '@/core/app-store';
import { changeAccount, forgetAccount } from '@/core/identity/account-change';
import { readClaims } from '@/core/identity/token-claims';
import { hideMessage } from '@/core/toast';
import { useToastMessage } from '@/core/use-toast-message';
import { crashlytics } from '@/platform/crash-reports';
import {
  appleCredential,
  auth,
  createUserWithEmailAndPassword,
  deleteUser,
  facebookCredential,
  getIdToken,
  googleCredential,
  sendPasswordResetEmail,
  signInWithCredential,
  signInWithEmailAndPassword,
  signOut,
  updateProfile,
} from '@/platform/identity';
import { loginToSocial } from '@/platform/social';
import { signInWithApple, signInWithGoogle, signOutOfGoogle } from '@/platform/social-sign-in';
import { accountAPI } from '../endpoints';
import { describeIdentityError, identityErrorTexts } from './identity-errors';
import { attempt, enterAccount, leaveAccount, reloadUserProfile, signInAnonymously } from './sign-in-and-out';

export type AuthPendingStatus =
  | 'IDLE'
  | 'ANONYMOUS_SIGN_IN'
  | 'GOOGLE_SIGN_IN'
  | 'FACEBOOK_SIGN_IN'
  | 'APPLE_SIGN_IN'
  | 'EMAIL_LOGIN'
  | 'SIGN_UP'
  | 'RESET_PASSWORD'
  | 'LOG_OUT'
  | 'DELETE_ACCOUNT';

type Credentials = { email: string; password: string };
/** Lets a screen that has words of its own for a failure receive it. */
type ErrorHandling = { suppressErrorToast?: boolean };

/** What a screen can do with the user's account, and which of it is under way. */
export function useAuth() {
  const { showToast } = useToastMessage();
  const [pendingStatus, setPendingStatus] = useState<AuthPendingStatus>('IDLE');

  const during = <Result>(status: AuthPendingStatus, operation: () => Promise<Result>) => {
    setPendingStatus(status);
    // A toast may still tell what was wrong with the last attempt.
    hideMessage();
    return operation().finally(() => setPendingStatus('IDLE'));
  };

  /** True when signed in, false when the user cancelled. */
  const loginWith = async (status: AuthPendingStatus, provider: string, signIn: () => Promise<boolean>) => {
    // For a second call Google's library gives up the first (`PromiseWrapper`), which would seem to be cancelled.
    if (pendingStatus !== 'IDLE') return false;
    return during(status, async () => {
      try {
        return await signIn();
      } catch (error) {
        console.error(`${provider} login failed:`, error);
        crashlytics.recordError(error, `${provider} login failed`);
        throw error;
      }
    });
  };
  const loginWithGoogle = () => loginWith('GOOGLE_SIGN_IN', 'Google', enterWithGoogle);
  const loginWithFacebook = () => loginWith('FACEBOOK_SIGN_IN', 'Facebook', enterWithFacebook);
  const loginWithApple = () => loginWith('APPLE_SIGN_IN', 'Apple', enterWithApple);

  const loginWithEmail = ({ email, password, suppressErrorToast = false }: Credentials & ErrorHandling) =>
    during('EMAIL_LOGIN', async () => {
      try {
        return await enter(() => signInWithEmailAndPassword(auth, email, password));
      } catch (error) {
        if (suppressErrorToast) throw error;
        showToast({ message: describeIdentityError(error, identityErrorTexts.login), variant: 'error' });
        return false;
      }
    });

  const signUpWithEmail = (displayName: string, email: string, password: string) =>
    during('SIGN_UP', async () => {
      try {
        return await enter(async () => {
          const { user } = await createUserWithEmailAndPassword(auth, email, password);
          await attempt(() => updateProfile(user, { displayName }), 'Error setting the display name:');
        });
      } catch (error) {
        // The keyboard would cover half the form, and a toast at the bottom the button that it asks to press again.
        Keyboard.dismiss();
        showToast({ message: describeIdentityError(error, identityErrorTexts.signUp), position: 'top' });
        return false;
      }
    });

  const resetPassword = (email: string, { suppressErrorToast = false }: ErrorHandling = {}) =>
    during('RESET_PASSWORD', async () => {
      try {
        await sendPasswordResetEmail(auth, email);
        return true;
      } catch (error) {
        if (suppressErrorToast) throw error;
        const message = describeIdentityError(error, identityErrorTexts.resetPassword);
        showToast({ message, variant: 'error' });
        return false;
      }
    });

  const goOnAnonymously = () => setPendingStatus('ANONYMOUS_SIGN_IN');
  const logout = () => during('LOG_OUT', () => leaveAccount(signOutEverywhere, goOnAnonymously));

  /** False when somebody else is signed in by now, who has nothing to do with it. */
  const deleteAccount = () =>
    during('DELETE_ACCOUNT', async () => {
      const uid = auth.currentUser?.uid;
      // Each step may take long, and somebody else may have signed in by its end.
      const isStillSignedIn = () => auth.currentUser?.uid === uid;
      await requireRecentSignIn();
      if (!isStillSignedIn()) return false;
      // Not through a hook, which would give up with its screen: half an account would be left.
      const request = accountAPI.endpoints.deleteAccount.initiate(uid, {
        forceRefetch: true,
        subscribe: false,
      });
      const { success } = await dispatch(request).unwrap();
      if (!success) throw new Error('The server did not delete the account');
      if (!isStillSignedIn()) return false;
      await leaveAccount(deleteIdentity, goOnAnonymously);
      return true;
    });

  return {
    pendingStatus,
    signInAnonymously: async (force = false) => {
      if (!force && auth.currentUser) return;
      await during('ANONYMOUS_SIGN_IN', () => changeAccount(signInAnonymously));
    },
    reloadUserProfile,
    loginWithGoogle,
    loginWithFacebook,
    loginWithApple,
    loginWithEmail,
    signUpWithEmail,
    resetPassword,
    logout,
    deleteAccount,
  };
}

async function enter(signIn: () => Promise<unknown>) {
  await enterAccount(signIn);
  if (auth.currentUser) setAdditionalAuthData(auth.currentUser, 'email');
  return true;
}

async function enterWithGoogle() {
  const idToken = await signInWithGoogle();
  return idToken !== null && enter(() => signInWithCredential(auth, googleCredential(idToken)));
}

async function enterWithFacebook() {
  const { isCancelled, accessToken } = await loginToSocial();
  if (isCancelled) return false;
  if (!accessToken) throw new Error('Something went wrong obtaining access token');
  return enter(() => signInWithCredential(auth, facebookCredential(accessToken)));
}

async function enterWithApple() {
  const account = await signInWithApple();
  if (!account) return false;
  const { givenName, familyName } = account.fullName ?? {};
  return enter(async () => {
    const { user } = await signInWithCredential(auth, appleCredential(account.identityToken));
    if (!givenName || !familyName) return;
    const displayName = `${givenName} ${familyName}`;
    await attempt(() => updateProfile(user, { displayName }), 'Error setting the display name:');
  });
}

async function signOutEverywhere() {
  await attempt(() => signOut(auth), 'Firebase sign out failed:');
  await attempt(signOutOfGoogle, 'Google sign out failed:');
}

async function deleteIdentity() {
  try {
    if (auth.currentUser) await deleteUser(auth.currentUser);
  } catch (error) {
    // The account stays, but its plants are gone.
    forgetAccount();
    throw error;
  }
}

/** The identity service refuses after five minutes, and the server takes a moment before it is asked. */
const LONGEST_SINCE_SIGN_IN = 4.5 * 60;

/** To be asked before anything is deleted: otherwise the plants would be gone and the account would stay. */
async function requireRecentSignIn() {
  if (!auth.currentUser) return;
  // A new token tells both times by the service's clock; the phone's own may be wrong.
  const { iat = 0, auth_time = iat } = readClaims(await getIdToken(auth.currentUser, true));
  if (iat - auth_time <= LONGEST_SINCE_SIGN_IN) return;
  throw Object.assign(new Error('The last sign-in is too old'), { code: 'auth/requires-recent-login' });
}
