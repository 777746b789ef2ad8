import { createAction } from '@reduxjs/toolkit';
import { withLoggingExecutionTime } from '@/analytics/execution-time';
import { auth, identityReady, signInAnonymously, type User } from '@/platform/identity';
import { accountTags, api } from '../api';
import { dispatch } from '../app-store';
import { withinTime } from '../within-time';
import { accountSettled, holdQueries, letQueriesGo } from './account-queries';
import { addFormerAccount } from './user-slice';

/** Somebody else is signed in: slices that hold an account's data begin anew with it. */
export const accountChanged = createAction('identity/accountChanged');

/** How long a sign-in waits for the server, in milliseconds: one that does not answer must not keep anybody out. */
const LONGEST_WAIT = 3000;
/** How long a sign-in waits while the server moves plants from one account to another, in milliseconds. */
const LONGEST_MOVE = 10_000;

type Listener = {
  /** While the former user is still signed in. It also runs when the change then fails. */
  before?: () => unknown;
  /** As soon as they are signed out. Without a connection, the next one may be long in coming. */
  left?: () => unknown;
  /** Once somebody else is signed in. A change of account waits for it a while. */
  after?: () => unknown;
};

const listeners = new Set<Listener>();
let changesUnderWay = 0;
let patience: ReturnType<typeof setTimeout>;
/** An anonymous sign-in under way. */
let arriving: Promise<User> | undefined;
/** Whose data the application holds: nobody's between two users, and not known before the first. */
let knownUid: string | null | undefined;
/** Ends when everything account-bound has heard of the latest user. */
let welcomed: Promise<void> | undefined;
/** What the account has is still to be asked for anew. */
let isOutdated = false;

/** For what a slice can't do by itself, such as a request that still has to leave under the former account. */
export function onAccountChange(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * The one door through which the signed-in user changes: login, sign-up, a web link, logout and deletion. Everything
 * that belongs to an account hears of it here, and nothing watches for it by itself. What the next user has is asked
 * for once `change` is through and all have heard of them: by then the server has done what it has to do for them.
 */
export async function changeAccount<Result>(change: () => Promise<Result>): Promise<Result> {
  await withinTime(tell('before'), LONGEST_WAIT);
  followAccount();
  changesUnderWay += 1;
  welcomed = undefined;
  holdQueriesForNow();
  try {
    // An anonymous sign-in that ends later would replace whoever signs in now.
    await arriving?.catch(() => {});
    const result = await change();
    if (welcomed) await withinTime(welcomed, LONGEST_MOVE);
    return result;
  } finally {
    changesUnderWay -= 1;
    followAccount();
    if (!changesUnderWay) {
      clearTimeout(patience);
      letQueriesGo();
    }
    // Also with nobody signed in: lists that have nothing to wait for should say so.
    if (isOutdated) refreshAccount();
  }
}

/** While nobody is signed in, queries wait for the next user; then the server gets a moment for the rest. */
function holdQueriesForNow() {
  holdQueries();
  clearTimeout(patience);
  if (!auth.currentUser) return;
  patience = setTimeout(() => {
    letQueriesGo();
    if (isOutdated) readAnew();
  }, LONGEST_WAIT);
}

/** The signed-in user, or a new anonymous one. Asked for twice at once, it still makes one account. */
export async function ensureUser(): Promise<User> {
  await identityReady();
  // A change of account under way brings somebody by itself.
  if (!auth.currentUser) await accountSettled();
  if (auth.currentUser) return auth.currentUser;
  return arriveAnonymously(withLoggingExecutionTime(signInAnonymously, 'signInAnonymously'));
}

/** Starts an anonymous sign-in or joins the one under way: whoever signs in meanwhile waits for its end. */
export function arriveAnonymously(signIn = signInAnonymously): Promise<User> {
  arriving ??= signIn(auth)
    .then(({ user }) => user)
    .finally(() => {
      arriving = undefined;
    });
  return arriving;
}

/** Lets go of the former user's data as soon as they are gone, however that came about. */
export function followAccount() {
  const { uid = null, isAnonymous } = auth.currentUser ?? {};
  const formerUid = knownUid;
  if (uid === formerUid || (formerUid === undefined && !uid)) return;
  knownUid = uid;
  // Whoever a start finds signed in was there before.
  if (formerUid === undefined && !changesUnderWay) return;
  // At once, or it is forgotten when the application is closed; and also for a sign-in that succeeds after it was given
  // up. Who came from nobody stands for themselves: the server's answer also tells where their account was opened.
  if (uid && !isAnonymous) dispatch(addFormerAccount({ formerUid: formerUid ?? uid, uid }));
  // The first account of all takes nothing from anybody.
  if (formerUid !== undefined) dispatch(accountChanged());
  if (formerUid) void tell('left');
  isOutdated = true;
  if (changesUnderWay) holdQueriesForNow();
  // With nobody signed in there is nothing to load yet: the next user is on the way.
  if (!uid) return;
  refreshAccount();
  welcomed = tell('after');
}

/** Lets go of everything that the application keeps of an account, and asks for it anew. */
export function forgetAccount() {
  dispatch(accountChanged());
  refreshAccount();
}

/** Asks for everything of the account anew, or leaves that to the change of account that is under way. */
export function refreshAccount() {
  isOutdated = changesUnderWay > 0;
  if (!isOutdated) readAnew();
}

const readAnew = () => dispatch(api.util.invalidateTags([...accountTags]));

/** A listener that fails keeps neither the others nor the user from going on. */
async function tell(moment: keyof Listener) {
  const results = await Promise.allSettled([...listeners].map(async (listener) => listener[moment]?.()));
  for (const result of results) {
    if (result.status === 'rejected') console.error('Error on a change of account:', result.reason);
  }
}
