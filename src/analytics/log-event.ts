import { getState } from '@/core/app-store';
import { addToDeveloperLog } from '@/core/developer-log';
import { getUserIdForProviders } from '@/core/user-id-for-providers';
import { logAnalyticsEvent } from '@/platform/analytics';
import { logAttributionEvent } from '@/platform/attribution';
import { baseXLoggingParams, tallixAnalytic } from './collector/tallix-analytic';
import { CommonEventsEnum } from './common-events';
import { logToFacebook } from './social';

/** "all" leaves the social network out: an event meant for it as well is logged a second time. */
export type LogEventTarget = 'all' | 'firebase' | 'appsflyer' | 'facebook';
export type EventParams = Record<string, string | number | boolean | null | undefined>;

const commonEvents: ReadonlySet<string> = new Set(Object.values(CommonEventsEnum));

/** The one door for analytics. Call it from anywhere: it neither throws nor waits for a service. */
export function logEvent(name: string, params?: EventParams, target?: LogEventTarget | null) {
  try {
    if (commonEvents.has(name)) {
      tallixAnalytic.sendEvent({
        eventName: name,
        user_id: getUserIdForProviders(),
        user_pseudo_id: getState().user.userId,
        ...baseXLoggingParams,
      });
    }
    if (!target || target === 'firebase' || target === 'all') logAnalyticsEvent(name, params);
    if (target === 'appsflyer' || target === 'all') logAttributionEvent(name, params);
    if (target === 'facebook') logToFacebook(name);
  } catch (error) {
    console.error('Unable to log event', error);
  }

  try {
    addToDeveloperLog('analytics', name, { params, target });
  } catch (error) {
    console.error('Unable to log event to BugBubble', error);
  }
}
