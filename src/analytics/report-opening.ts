import { dispatch, getState } from '@/core/app-store';
import { isWebPlatform } from '@/core/identity/user-slice';
import { withinTime } from '@/core/within-time';
import { getAppInstanceId, getInstallationId } from '@/platform/analytics';
import { application } from '@/platform/application';
import { logInitializerFunnelEvent } from './funnel';
import { FunnelEventStep } from './funnel-steps';
import { logEvent } from './log-event';
import { type AnalyticsState, setCfoHistory, setCustomFirstOpen } from './slice';
import { setUserProperty } from './user-properties';

/** Tells of the first opening, or that it was told before, and of this session. */
export async function reportOpening({ customFirstOpen, cfoHistory }: AnalyticsState) {
  if (customFirstOpen) {
    logEvent('custom_first_open', undefined, 'all');
    dispatch(setCustomFirstOpen(false));
    dispatch(
      setCfoHistory({
        cfo_app_version: application.version,
        cfo_time: new Date().toISOString(),
        // Without Google's services a phone has no such id, and may take minutes to say so.
        cfo_user_pseudo_id: (await withinTime(getAppInstanceId(), 3000)) ?? '',
        cfo_user_id: (await getInstallationId()) ?? '',
      }),
    );
  } else {
    logEvent('cfo_already_sent', cfoHistory ?? undefined, 'all');
  }

  if (!isWebPlatform(getState().user.platform)) await setUserProperty('isWebUser', 'false');
  // This event asks for the state of the network first; waiting for it keeps the funnel in order.
  await withinTime(
    logInitializerFunnelEvent(FunnelEventStep.FIRABASE_SET_ANALYTICS_USER_PROPERTY, undefined, true),
    3000,
  );
  logEvent('custom_session_start');
}
