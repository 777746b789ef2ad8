import { dispatch } from '@/core/app-store';
import type { Credit } from '@/core/identity/credit';
import { userAPI } from '@/core/identity/endpoints';
import type { CustomQueryError } from '@/core/query-errors';

type Refusals = { unknown: CustomQueryError; missing: CustomQueryError; usedUp: CustomQueryError };

/** Why the balance, asked for anew, doesn't pay for a tool's request; nothing when it does. */
export async function checkCredit(type: Credit, refusals: Refusals): Promise<CustomQueryError | undefined> {
  // Should the server not tell, what it said last still counts.
  const { data: balances } = await dispatch(
    userAPI.endpoints.getCredits.initiate(undefined, { forceRefetch: true, subscribe: false }),
  );
  if (!balances) return refusals.unknown;
  const credit = balances.data.credits?.find(({ creditType }) => creditType === type);
  if (!credit) return refusals.missing;
  if (credit.balance === 0) return refusals.usedUp;
}
