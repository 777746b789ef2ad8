import { auth, identityReady } from '@/platform/identity';
import type { BaseQuery } from '../base-query';

let changes: Promise<unknown> = Promise.resolve();

/** Until the change is through, nobody knows whose data to ask for, or the server is still moving it. */
export function holdReadingsDuring(change: Promise<unknown>) {
  changes = Promise.allSettled([changes, change]);
}

/**
 * Readings of an account's data reach only the account that they were asked for: what arrives after somebody else has
 * signed in is asked for anew, as if it were still on its way. `isOfAccount` tells them by their endpoint.
 */
export const perAccount =
  (query: BaseQuery, isOfAccount: (endpoint: string) => boolean): BaseQuery =>
  async (args, api, options) => {
    // A change must not be sent twice, whoever it was for.
    if (api.type === 'mutation' || !isOfAccount(api.endpoint)) return query(args, api, options);
    await identityReady();
    for (;;) {
      await changes;
      const uid = auth.currentUser?.uid;
      const answer = await query(args, api, options);
      if (auth.currentUser?.uid === uid) return answer;
    }
  };
