import { withLoggingExecutionTime } from '@/analytics/execution-time';
import { logInitializerFunnelEvent } from '@/analytics/funnel';
import { FunnelEventStep } from '@/analytics/funnel-steps';
import { logEvent } from '@/analytics/log-event';
import { reportOpening } from '@/analytics/report-opening';
import { enums } from '@/analytics/splash-initializer';
import { getInstallationId, setAnalyticsCollectionEnabled, setAnalyticsUserId } from '@/platform/analytics';
import { getConfigValues } from '@/platform/remote-config';
import { getState } from './app-store';
import { signIn } from './identity/sign-in';
import {
  countKeys,
  fetchRemoteConfig,
  parseAndSetRemoteConfig,
  prepareRemoteConfig,
} from './remote-config/fetch';

/** Brings up analytics, remote configuration and identity. Never fails: the application starts without them too. */
export async function firebase() {
  // What start-up changes meanwhile must not change what this run reports.
  const { analytics } = getState();
  let amount = 0;
  const logInitializer = (info: 'success' | 'error') => {
    const source = enums.splashInitializerTypes.REMOTECONFIG;
    if (analytics.runCount === 1) logEvent('splash_initializer', { source, amount, info });
  };

  try {
    await startAnalytics();
    await reportOpening(analytics);

    const fetchStart = Date.now();
    await fetchRemoteConfig();
    const values = getConfigValues();
    logInitializerFunnelEvent(FunnelEventStep.FIREBASE_GOT_ALL_CONFIG_VALUES, countKeys(values));
    amount = Date.now() - fetchStart;
    logInitializer('success');
    parseAndSetRemoteConfig(values);

    await signIn();
  } catch (error) {
    console.error('Error initializing Firebase:', error);
    logInitializer('error');
  }
}

async function startAnalytics() {
  const installationId = await withLoggingExecutionTime(getInstallationId, 'getInstallationId')();
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_GOT_INSTALLATION_ID);

  await withLoggingExecutionTime(setAnalyticsUserId, 'setAnalyticsUserId')(installationId);
  await prepareRemoteConfig();

  await withLoggingExecutionTime(setAnalyticsCollectionEnabled, 'setAnalyticsCollectionEnabled')(true);
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_SET_ANALYTICS_COLLECTION_ENABLED);
}
