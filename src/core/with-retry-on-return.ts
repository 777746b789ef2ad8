import { getAppState, nextReturn, onAppStateChange } from '@/platform/app-state';
import { auth } from '@/platform/identity';
import type { BaseQuery } from './base-query';
import { delay } from './delay';

/** What an endpoint says of itself in its `extraOptions` when it asks by POST and changes nothing. */
export type AskingOptions = { onlyAsks?: true };

/** In milliseconds. For so long, Android remembers what it could not find while offline (`java.net.AddressCache`). */
const SHORTEST_PAUSE = 2000;

const isAway = () => getAppState() === 'background';

/**
 * Android cuts the connections of an application a few seconds after it was left (`FIREWALL_CHAIN_BACKGROUND`). What
 * broke off is asked again on return, for the same user; but never a change, which may have arrived all the same.
 */
export const withRetryOnReturn =
  (query: BaseQuery): BaseQuery =>
  async (args, api, options) => {
    const { method = 'GET' } = typeof args === 'string' ? {} : args;
    if (method !== 'GET' && !options?.onlyAsks) return query(args, api, options);
    const uid = auth.currentUser?.uid;
    for (;;) {
      let wasLeft = isAway();
      const stop = onAppStateChange(() => {
        wasLeft = true;
      });
      const answer = await query(args, api, options);
      stop();
      // An answer may also end in its middle: then there is a response, and no text.
      const hasBrokenOff = answer.error && !answer.error.data && answer.meta?.response?.ok !== false;
      if (!hasBrokenOff || !wasLeft) return answer;
      const brokeOffAt = Date.now();
      if (isAway()) await nextReturn();
      await delay(brokeOffAt + SHORTEST_PAUSE - Date.now());
      if (api.signal.aborted || auth.currentUser?.uid !== uid) return answer;
    }
  };
