import { auth, identityReady } from '@/platform/identity';
import type { BaseQuery } from '../base-query';

let gate: Promise<void> | undefined;
let open = () => {};

/** Until a change of account is through, nobody knows whose data to ask for, or the server is still moving it. */
export function holdQueries() {
  gate ??= new Promise((resolve) => {
    open = resolve;
  });
}

export function letQueriesGo() {
  gate = undefined;
  open();
}

/** Resolves when somebody else is signed in, or the change that should have brought them is through. */
export const accountSettled = async () => gate;

/** With nobody signed in, plants of the catalogue can be read all the same: the next account may be long in coming. */
const goesAhead = (endpoint: string) => endpoint === 'getPlantDetail' && !auth.currentUser;

/**
 * Queries of an account's data reach only the account that they were asked for: what arrives after somebody else has
 * signed in is asked for anew, as if it were still on its way. `isOfAccount` tells which they are.
 */
export const withAccountCheck =
  (isOfAccount: (request: Parameters<BaseQuery>[1]) => boolean) =>
  (query: BaseQuery): BaseQuery =>
  async (args, api, options) => {
    // A change must not be sent twice, whoever it was for.
    if (api.type === 'mutation' || !isOfAccount(api)) return query(args, api, options);
    await identityReady();
    for (;;) {
      if (!goesAhead(api.endpoint)) await accountSettled();
      const uid = auth.currentUser?.uid;
      const answer = await query(args, api, options);
      if (auth.currentUser?.uid === uid) return answer;
    }
  };
