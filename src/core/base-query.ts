import {
  type BaseQueryFn,
  type FetchArgs,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
  fetchBaseQuery,
} from '@reduxjs/toolkit/query/react';
import { auth, getIdToken, identityReady, type User } from '@/platform/identity';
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

/** For how long requests share one question for a token, in milliseconds: on a dead line it gets no answer. */
const LONGEST_SHARING = 1000;

let question: { uid: string; askedAt: number; token: Promise<string> } | undefined;

/** Start-up's requests leave together. If each asked for itself, a token that ran out would be renewed for each. */
function askForToken(user: User) {
  const askedAt = Date.now();
  // Somebody may also set the clock back.
  if (question?.uid !== user.uid || Math.abs(askedAt - question.askedAt) > LONGEST_SHARING) {
    const token = getIdToken(user).finally(() => {
      question = undefined;
    });
    question = { uid: user.uid, askedAt, token };
  }
  return question.token;
}

async function getToken(): Promise<string | null> {
  await identityReady();
  const user = auth.currentUser;
  // Not the one in the store: only the SDK knows how long a token has left when the phone's clock is wrong.
  return user && askForToken(user);
}

/** One HTTP request to the product's server, with the headers by which it knows the caller. */
export const request: BaseQuery = fetchBaseQuery({
  baseUrl: settings.apiUrl,
  // React Native waits for ever on a dead connection (`OkHttpClientProvider`). Uploads of photos bring their own limit.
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
