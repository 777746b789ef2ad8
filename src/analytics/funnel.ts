/*
 * Logs numbered steps of the first start, with the state of the network if asked for. A failure
 * ends in the console, so callers need not catch anything.
 */
import { getState } from '@/core/app-store';
import { getConnection } from '@/platform/connectivity';
import type { FunnelEventStep } from './funnel-steps';
import { logEvent } from './log-event';

/** Reports how far the very first start came. Later starts report nothing. */
export async function logInitializerFunnelEvent(
  step: FunnelEventStep,
  params?: Record<string, string>,
  withNetwork?: boolean,
) {
  try {
    if (getState().analytics.runCount !== 1) return;
    const name = `custom_first_open_funnel_step_${step}`;
    // Without the network nothing is awaited, so the event is logged during the call itself.
    // Network values are spread last and win over params of the same name.
    logEvent(name, withNetwork === true ? { ...params, ...(await readNetwork()) } : params);
  } catch (error) {
    console.error('An error occurred while logging the funnel event', error);
  }
}

async function readNetwork() {
  try {
    const { type, isConnected, isInternetReachable } = await getConnection();
    return {
      network_type: type,
      network_is_connected: String(isConnected),
      network_is_internet_reachable: String(isInternetReachable),
    };
  } catch {
    // An unreadable connection costs the event its network fields, not the event.
    return {};
  }
}
