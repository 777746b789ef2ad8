/*
 * Counts what each user has spent today, by type of credit, in the user's record. Balances aren't
 * stored but worked out from the daily amounts, and a new day starts from zero when the counts are
 * first read on it.
 */
import type { ApiContext } from './context';

const DAILY: Record<string, number> = {
  CHAT_TEXT: 50,
  CHAT_IMAGE: 20,
  IDENTIFY: 50,
  CONTEXT_MENU_IDENTIFY: 50,
  DISEASE_IDENTIFY: 50,
  MUSHROOM_IDENTIFY: 50,
  WEED_IDENTIFY: 50,
  TOXICITY_IDENTIFY: 50,
  TREE_IDENTIFY: 50,
  WATER_CALCULATOR: 50,
  PLANT_FINDER: 50,
};

export function creditBalances(context: ApiContext) {
  const credits = spentToday(context);
  const lastBalanceRefillDate = `${context.time.slice(0, 10)}T00:00:00.000Z`;
  return Object.entries(DAILY).map(([creditType, amount]) => ({
    creditType,
    balance: Math.max(0, amount - (credits[creditType] ?? 0)),
    lastBalanceRefillDate,
  }));
}

/** Takes one credit, or refuses the request when none is left today. */
export function spendCredit(context: ApiContext, creditType: string): void {
  const credits = spentToday(context);
  const used = credits[creditType] ?? 0;
  // A type without a daily amount counts as 0 and is refused at once. CHAT_IMAGE is refused from
  // the 21st use.
  if (used >= (DAILY[creditType] ?? 0)) throw context.refusal(403, 'no_daily_credit_remaining');
  // This object is part of the record, so changing it and saving is enough.
  credits[creditType] = used + 1;
  context.world.records.save();
}

function spentToday({ record, time }: ApiContext): Record<string, number> {
  const day = time.slice(0, 10);
  if (record.spent.day !== day) record.spent = { day, credits: {} };
  return record.spent.credits;
}
