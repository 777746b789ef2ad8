import { logEvent } from '@/analytics/log-event';
import { getState } from '@/core/app-store';
import { persistor } from '@/store';

/** The very first start is known by its run count, which start-up raises soon after the state has loaded. */
export function logFirstOpen() {
  try {
    const unsubscribe = persistor.subscribe(logOnceLoaded);
    logOnceLoaded();

    function logOnceLoaded() {
      if (!persistor.getState().bootstrapped) return;
      unsubscribe();
      if (!getState().analytics.runCount) logEvent('js_first_open');
    }
  } catch (error) {
    console.error('An error occurred while logging the first open event', error);
  }
}
