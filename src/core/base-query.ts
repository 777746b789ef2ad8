import {
  type BaseQueryFn,
  type FetchArgs,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
  fetchBaseQuery,
} from '@reduxjs/toolkit/query/react';
import { auth, getIdToken, identityReady } from '@/platform/identity';
import { settings } from '@/platform/settings';
import { getState } from './app-store';
import type { ListOptions } from './current-lists';
import type { AskingOptions } from './with-retry-on-return';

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
export const request: BaseQuery = fetchBaseQuery({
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
});
