import { withLoggingExecutionTime } from '@/analytics/execution-time';
import { logInitializerFunnelEvent } from '@/analytics/funnel';
import { FunnelEventStep } from '@/analytics/funnel-steps';
import { logEvent } from '@/analytics/log-event';
import { type AnalyticsState, setCfoHistory, setCustomFirstOpen } from '@/analytics/slice';
import { enums } from '@/analytics/splash-initializer';
import {
  getAppInstanceId,
  getInstallationId,
  setAnalyticsCollectionEnabled,
  setAnalyticsUserId,
  setAnalyticsUserProperties,
} from '@/platform/analytics';
import { application } from '@/platform/application';
import { crashlytics } from '@/platform/crash-reports';
import {
  auth,
  getIdToken,
  identityReady,
  onIdTokenChanged,
  signInAnonymously,
  type User,
} from '@/platform/identity';
import {
  fetchAndActivate,
  getConfigValues,
  setConfigDefaults,
  setConfigSettings,
} from '@/platform/remote-config';
import { dispatch, getState } from './app-store';
import { clearAuthToken, setAuthToken } from './identity/auth-slice';
import { isWebPlatform, setIsUserAnonymous } from './identity/user-slice';
import { firebaseDefaultConfig } from './remote-config/defaults';
import { parseConfigTexts } from './remote-config/parse-config-texts';
import { RemoteConfigSchema } from './remote-config/schema';
import { setRemoteConfig } from './remote-config/slice';
import { getUserIdForProviders } from './user-id-for-providers';
import { withinTime } from './within-time';

export { auth, crashlytics, getAppInstanceId, getInstallationId };

const HALF_A_DAY = 12 * 60 * 60 * 1000;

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

  await withLoggingExecutionTime(
    setConfigSettings,
    'setConfigSettings',
  )({ fetchTimeoutMillis: 10_000, minimumFetchIntervalMillis: HALF_A_DAY });
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_REMOTE_CONFIG_SETTINGS_SET);

  await withLoggingExecutionTime(setConfigDefaults, 'setDefaults')(firebaseDefaultConfig);
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_REMOTE_CONFIG_DEFAULTS_SET);

  await withLoggingExecutionTime(setAnalyticsCollectionEnabled, 'setAnalyticsCollectionEnabled')(true);
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_SET_ANALYTICS_COLLECTION_ENABLED);
}

async function reportOpening({ customFirstOpen, cfoHistory }: AnalyticsState) {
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
  // It reads the network first; waiting for it keeps the funnel in order.
  await withinTime(
    logInitializerFunnelEvent(FunnelEventStep.FIRABASE_SET_ANALYTICS_USER_PROPERTY, undefined, true),
    3000,
  );
  logEvent('custom_session_start');
}

async function fetchRemoteConfig() {
  try {
    await withLoggingExecutionTime(fetchAndActivate, 'fetchAndActivate')();
  } catch (error) {
    console.error('Error fetching and activating remote config:', error);
  }
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_REMOTE_CONFIG_FETCHED_AND_ACTIVATED);
}

const countKeys = (values: object) => ({ info: String(Object.keys(values).length) });

function parseAndSetRemoteConfig(texts: Record<string, string>) {
  const values = parseConfigTexts(texts);
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_RESTRUCTURED_CONFIG_VALUES, countKeys(values));
  const info = applyRemoteConfig(values) ? 'success' : 'fail';
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_VALIDATED_CONFIG_VALUES, { info });
}

function applyRemoteConfig(values: Record<string, unknown>) {
  const { success, data, error } = RemoteConfigSchema.safeParse(values);
  if (success) dispatch(setRemoteConfig(data));
  else console.error('Error parsing remote config values:', error.issues);
  return success;
}

/** Fetches the configuration now, however fresh the one in force is. */
export async function refreshRemoteConfig() {
  await setConfigSettings({ minimumFetchIntervalMillis: 1 });
  await fetchAndActivate();
  applyRemoteConfig(parseConfigTexts(getConfigValues()));
}

/** Everybody has an account from the first start on, if only an anonymous one. */
async function signIn() {
  onIdTokenChanged(auth, keepToken);

  await identityReady();
  const user =
    auth.currentUser ??
    (await withLoggingExecutionTime(() => signInAnonymously(auth), 'signInAnonymously')()).user;
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_SIGNED_IN_ANONYMOUSLY);
  dispatch(setIsUserAnonymous(user?.isAnonymous ?? true));

  const userId = getUserIdForProviders();
  if (userId) crashlytics.setUserId(userId).catch(() => {});
  logInitializerFunnelEvent(FunnelEventStep.FIRABASE_SET_CRASHLYTICS_USER_ID);
}

async function keepToken(user: User | null) {
  let token: string | null = null;
  try {
    if (user) token = await getIdToken(user);
  } catch (error) {
    console.error('Error handling ID token change', error);
  }
  // Somebody else may have signed in while the token was on its way.
  if (user?.uid !== auth.currentUser?.uid) return;
  dispatch(user && token ? setAuthToken({ token, userId: user.uid }) : clearAuthToken());
}

export async function setUserProperties(properties: Record<string, string | null>) {
  try {
    await setAnalyticsUserProperties(properties);
  } catch (error) {
    console.error('Error setting Analytics user properties:', error);
  }
}

export async function setUserProperty(name: string, value: string) {
  try {
    await setAnalyticsUserProperties({ [name]: value });
  } catch (error) {
    console.error('Error setting Analytics user property:', error);
  }
}

export const setWebUserProperties = ({ platform }: { platform: string | null }) =>
  setUserProperty('isWebUser', String(isWebPlatform(platform)));

export async function setFirebaseAnalyticsUserId(id: string) {
  await setAnalyticsUserId(id);
  await setAnalyticsCollectionEnabled(true);
}

export const setCrashlyticsUserId = (id: string) => crashlytics.setUserId(id);
