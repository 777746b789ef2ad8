import { createAction } from '@reduxjs/toolkit';
import { auth } from '@/platform/identity';
import { api } from '../api';
import { dispatch } from '../app-store';

/** Somebody else is signed in: slices that hold an account's data begin anew with it. */
export const accountChanged = createAction('identity/accountChanged');

type Listener = {
  /** While the former user is still signed in. It also runs when the change then fails. */
  before?: () => unknown;
  after?: () => unknown;
};

const listeners = new Set<Listener>();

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
  await tell('before');
  const formerUid = auth.currentUser?.uid;
  try {
    return await change();
  } finally {
    // The first account of all takes nothing from anybody.
    if (formerUid && auth.currentUser?.uid !== formerUid) {
      dispatch(accountChanged());
      dispatch(api.util.invalidateTags([...ACCOUNT_TAGS]));
      await tell('after');
    }
  }
}

const ACCOUNT_TAGS = [
  'AllGardenPlants',
  'Credits',
  'GetGardenGroups',
  'GetGroupPlants',
  'GetMyGardenReminderSummary',
  'Inbox',
  'PlantDetail',
  'PlantNotes',
  'Reminders',
  'ReminderSummary',
  'SnapHistory',
] as const;

/** One that fails keeps neither the others nor the user from going on. */
async function tell(moment: keyof Listener) {
  const results = await Promise.allSettled([...listeners].map(async (listener) => listener[moment]?.()));
  for (const result of results) {
    if (result.status === 'rejected') console.error('Error on a change of account:', result.reason);
  }
}
