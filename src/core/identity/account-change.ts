import { createAction } from '@reduxjs/toolkit';
import { auth } from '@/platform/identity';
import { accountTags, api } from '../api';
import { dispatch } from '../app-store';
import { withinTime } from '../within-time';

/** Somebody else is signed in: slices that hold an account's data begin anew with it. */
export const accountChanged = createAction('identity/accountChanged');

/** A server that does not answer must not keep anybody from signing in. */
const LONGEST_WAIT = 3000;

type Listener = {
  /** While the former user is still signed in. It also runs when the change then fails. */
  before?: () => unknown;
  after?: () => unknown;
};

const listeners = new Set<Listener>();
let changesUnderWay = 0;
/** Whose data the application holds. */
let knownUid: string | undefined;

/** For what a slice can't do by itself, such as a request that still has to leave under the former account. */
export function onAccountChange(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * The one door through which the signed-in user changes: login, sign-up, a web link, logout and deletion. Everything
 * that belongs to an account hears of it here, and nothing watches for it by itself.
 */
export async function changeAccount<Result>(change: () => Promise<Result>): Promise<Result> {
  await withinTime(tell('before'), LONGEST_WAIT);
  const formerUid = auth.currentUser?.uid;
  changesUnderWay += 1;
  try {
    return await change();
  } finally {
    changesUnderWay -= 1;
    knownUid = auth.currentUser?.uid;
    // The first account of all takes nothing from anybody.
    if (formerUid && auth.currentUser?.uid !== formerUid) {
      forgetAccount();
      void tell('after');
    }
  }
}

/** For a user who has changed without that door: in another tab, or with an account deleted on another phone. */
export function followAccount() {
  const uid = auth.currentUser?.uid;
  // With nobody signed in there is nothing to load yet: the next user is on the way.
  if (changesUnderWay > 0 || !uid) return;
  const formerUid = knownUid;
  knownUid = uid;
  if (!formerUid || formerUid === uid) return;
  forgetAccount();
  void tell('after');
}

/** Lets go of everything that the application keeps of an account. */
export function forgetAccount() {
  dispatch(accountChanged());
  dispatch(api.util.invalidateTags([...accountTags]));
}

/** One that fails keeps neither the others nor the user from going on. */
async function tell(moment: keyof Listener) {
  const results = await Promise.allSettled([...listeners].map(async (listener) => listener[moment]?.()));
  for (const result of results) {
    if (result.status === 'rejected') console.error('Error on a change of account:', result.reason);
  }
}
