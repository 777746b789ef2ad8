import { auth, getIdToken, type User } from '@/platform/identity';
import type { BaseQuery } from './base-query';
import { withinTime } from './within-time';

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
export const withRenewedToken =
  (query: BaseQuery): BaseQuery =>
  async (args, api, options) => {
    const user = auth.currentUser;
    const answer = await query(args, api, options);
    if (!user || answer.meta?.response?.status !== 401) return answer;
    const token = await renewToken(user);
    // What one user asked for must not be sent for the next.
    return token && auth.currentUser?.uid === user.uid ? query(args, api, options) : answer;
  };
