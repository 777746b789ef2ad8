import { auth } from '@/platform/identity';
import { api } from './api';
import { dispatch, getState } from './app-store';
import { ensureUser } from './identity/account-change';
import { bringFormerAccounts, findFormerAccounts } from './identity/former-accounts';
import { isNotificationTokenUntold, sendNotificationToken } from './identity/notification-token';
import { quietly } from './maintenance/quiet-requests';
import type { Endpoint } from './prefetch';
import { hasFailed } from './query-errors';

/** How long a server in trouble is left alone, in milliseconds. */
export const SHORTEST_PAUSE = 15_000;

/** Each answer costs a credit. */
const NEVER_REPEATED = 'getPlantFinder';

/**
 * How many failed requests are tried first, to find out whether the server answers again: millions of phones ask it.
 */
const FEW = 3;

let lastRepetition = 0;
const hadTheirTurn = new Set<string>();

/** Makes up for what failed, the sign-in at the start included, now that it may succeed. */
export async function catchUp() {
  // Until then, start-up itself asks for everything.
  if (!getState().analytics.isAppInitialized) return;
  try {
    await ensureUser();
    repeatWhatFailed();
  } catch (error) {
    console.log('Still nobody signed in:', error);
  }
}

/** For somebody who was told of an outage: as long as nobody is signed in, every further request would fail, too. */
export async function catchUpOnSignIn() {
  if (!auth.currentUser) await catchUp();
}

/** For somebody who looks again, which they may do every second: a server in trouble is given time. */
export function catchUpInTime() {
  if (Date.now() - lastRepetition >= SHORTEST_PAUSE && hasAnythingFailed()) void catchUp();
}

export const isBehind = () => !auth.currentUser || hasAnythingFailed();

const hasAnythingFailed = () =>
  findFailedQueries().length > 0 || findFormerAccounts().length > 0 || isNotificationTokenUntold();

/** What is in use and could not be read, whoever asked for it. */
function findFailedQueries() {
  const uses = dispatch(api.util.getMiddlewareState());
  return api.util.selectAllQueryEntries(getState()).filter(
    ({ error, endpointName, queryCacheKey }) =>
      // The store keeps `error` while a further attempt is under way.
      error !== undefined && endpointName !== NEVER_REPEATED && uses?.getSubscriptionCount(queryCacheKey),
  );
}

type Query = ReturnType<typeof findFailedQueries>[number];

/** For the moment when what they lacked is there: a connection, or a user. */
function repeatWhatFailed() {
  lastRepetition = Date.now();
  void bringFormerAccounts();
  if (isNotificationTokenUntold()) void sendNotificationToken();
  let isAnswered = false;
  for (const query of chooseFew(findFailedQueries())) {
    repeat(query)?.then((answer) => {
      if (isAnswered || hasFailed(answer)) return;
      isAnswered = true;
      findFailedQueries().forEach(repeat);
    });
  }
}

/** From all over the list, since a part of it may go on failing while the rest could be had, and other ones each time. */
function chooseFew(failed: Query[]) {
  if (failed.every(({ queryCacheKey }) => hadTheirTurn.has(queryCacheKey))) hadTheirTurn.clear();
  const waiting = failed.filter(({ queryCacheKey }) => !hadTheirTurn.has(queryCacheKey));
  const step = Math.ceil(waiting.length / FEW);
  const chosen = waiting.filter((_, index) => index % step === 0);
  for (const { queryCacheKey } of chosen) hadTheirTurn.add(queryCacheKey);
  return chosen;
}

function repeat({ endpointName, originalArgs }: Query) {
  const endpoints: Record<string, Endpoint<unknown>> = api.endpoints;
  const request = endpoints[endpointName]?.initiate(originalArgs, { forceRefetch: true, subscribe: false });
  return request && quietly(dispatch(request));
}
