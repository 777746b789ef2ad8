import { useEffect } from 'react';
import { facebook, logEvent } from '@/analytics';
import { isiOS } from '@/platform/os';
import { getTrackingPermission, requestTrackingPermission } from '@/platform/tracking-permission';

/**
 * Asks once whether the user may be tracked across applications, and starts the social network's part with the
 * answer. Android has no such question: there, start-up does it from the second start on.
 */
export function useRequestTrackingTransparency() {
  useEffect(() => {
    if (isiOS) settleTracking().catch(() => {});
  }, []);
}

async function settleTracking() {
  const known = await getTrackingPermission();
  if (!known.granted && known.canAskAgain) {
    logEvent('idfa_permission_popup_shown', {}, 'all');
    await requestTrackingPermission();
    return;
  }
  logEvent(known.granted ? 'idfa_allowed' : 'idfa_not_allowed', {}, 'all');
  await facebook(known.granted);
}
