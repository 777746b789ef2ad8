import {
  type BaseQueryFn,
  type FetchArgs,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
  fetchBaseQuery,
  retry,
} from '@reduxjs/toolkit/query/react';
import { auth, getIdToken, identityReady, type User } from '@/platform/identity';
import { settings } from '@/platform/settings';
import { getState } from './app-store';
import { type AskingOptions, askedAgain } from './asked-again';
import { type ListOptions, withCurrentLists } from './current-lists';
import { withInterceptor } from './with-interceptor';
import { withinTime } from './within-time';

export type BaseQuery = BaseQueryFn<
  string | FetchArgs,
  unknown,
  FetchBaseQueryError,
  ListOptions & AskingOptions,
  FetchBaseQueryMeta
>;

async function getToken(): Promise<string | null> {
  await identityReady();
  const user = auth.currentUser;
  if (!user) return null;
  // Not the one in the store: only the SDK knows how long a token has left when the phone's clock is wrong.
  return getIdToken(user);
}

/** One HTTP request to the product's server, with the headers by which it knows the caller. */
const request: BaseQuery = withInterceptor(
  fetchBaseQuery({
    baseUrl: settings.apiUrl,
    // Phones on their own wait for ever on a connection that has died. Uploads of photos bring a limit of their own.
    timeout: 90_000,
    async prepareHeaders(headers) {
      const token = await getToken();
      if (token) headers.set('X-TOKEN', token);
      const { userId } = getState().user;
      if (userId) headers.set('X-USERID', userId);
      headers.set('X-PLATFORM', 'android');
      return headers;
    },
  }),
);

const LONGEST_RENEWAL = 30_000;

let renewal: Promise<string | undefined> | undefined;

/** Start-up's requests are all refused at once, and one new token does for them. */
function renewToken(user: User) {
  renewal ??= withinTime(getIdToken(user, true), LONGEST_RENEWAL).finally(() => {
    renewal = undefined;
  });
  return renewal;
}

/** A token from when the phone's clock was ahead looks good to the SDK for too long: the server is the first to know. */
const withRenewedToken =
  (query: BaseQuery): BaseQuery =>
  async (args, api, options) => {
    const user = auth.currentUser;
    const answer = await query(args, api, options);
    if (!user || answer.meta?.response?.status !== 401) return answer;
    const token = await renewToken(user);
    // What one user asked for must not be sent for the next.
    return token && auth.currentUser?.uid === user.uid ? query(args, api, options) : answer;
  };

/** Lists are read anew after a change. Should that fail, what was just saved is missing: it is worth a second attempt. */
export const baseQuery: BaseQuery = withCurrentLists(
  retry(askedAgain(withRenewedToken(request)), {
    retryCondition: (_error, _args, { attempt, baseQueryApi }) =>
      attempt === 1 && baseQueryApi.startReason === 'invalidation',
  }),
);
