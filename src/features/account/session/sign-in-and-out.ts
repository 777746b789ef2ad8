import { setAdditionalAuthData } from '@/analytics/attribution';
import { setWebUserProperties } from '@/analytics/user-properties';
import { dispatch } from '@/core/app-store';
import {
  arriveAnonymously,
  changeAccount,
  followAccount,
  onAccountChange,
} from '@/core/identity/account-change';
import { bringFormerAccounts } from '@/core/identity/former-accounts';
import { identifyUser } from '@/core/identity/identify-user';
import { setIsUserAnonymous, setPlatform } from '@/core/identity/user-slice';
import { auth, reload, signInWithEmailAndPassword } from '@/platform/identity';

onAccountChange({ after: bringFormerAccounts });

/** What goes wrong beside a change of account is logged: who is signed in has succeeded. */
export async function attempt(step: () => Promise<unknown>, failure: string) {
  try {
    await step();
  } catch (error) {
    console.error(failure, error);
  }
}

const keepAnonymity = () => dispatch(setIsUserAnonymous(auth.currentUser?.isAnonymous ?? true));

/** Brings the application and the outside services up to date with who the user is. */
export async function reloadUserProfile() {
  if (auth.currentUser) await reload(auth.currentUser);
  keepAnonymity();
  await identifyUser();
}

/** Signs somebody in by `signIn`, and takes along what they made before. Fails only when the sign-in itself does. */
export async function enterAccount(signIn: () => Promise<unknown>) {
  await changeAccount(async () => {
    await signIn();
    followAccount();
    keepAnonymity();
    await attempt(reloadUserProfile, 'Error reloading the user:');
  });
}

export async function signInAnonymously() {
  await arriveAnonymously();
  await reloadUserProfile();
}

/** Ends a session by `leave`; the application goes on with a new anonymous account. Fails only when `leave` does. */
export async function leaveAccount(leave: () => Promise<unknown>, onLeft: () => void) {
  await changeAccount(async () => {
    await leave();
    // Without a network there is no new account yet, and still nobody is signed in.
    keepAnonymity();
    dispatch(setPlatform(null));
    setWebUserProperties({ platform: null });
    onLeft();
    await attempt(signInAnonymously, 'Anonymous sign in failed:');
  });
}

/** Signs in from outside the screens, and says nothing but whether it worked. */
export async function signInWithEmail(email: string, password: string): Promise<boolean> {
  try {
    await enterAccount(() => signInWithEmailAndPassword(auth, email, password));
    if (auth.currentUser) setAdditionalAuthData(auth.currentUser);
    return true;
  } catch (error) {
    console.error('Error on login with email', error);
    return false;
  }
}
