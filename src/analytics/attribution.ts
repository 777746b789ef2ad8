import { LogBox } from 'react-native';
import { getState } from '@/core/app-store';
import { delay } from '@/core/delay';
import { onAccountChange } from '@/core/identity/account-change';
import { getUserIdForProviders } from '@/core/user-id-for-providers';
import {
  type AttributionLink,
  initializeAttribution,
  onAttributionLink,
  resolveLaunchLink,
  setAttributionData,
  setAttributionUserId,
  startAttribution,
} from '@/platform/attribution';
import { getWebViewUserAgent } from '@/platform/device';
import { identityReady, type User } from '@/platform/identity';
import { isAndroid } from '@/platform/os';
import { getSocialAnonymousId, getSocialProfileId } from '@/platform/social';
import { withLoggingExecutionTime } from './execution-time';
import { logInitializerFunnelEvent } from './funnel';
import { FunnelEventStep } from './funnel-steps';
import { logEvent } from './log-event';
import { enums } from './splash-initializer';

// The attribution service warns about each event it sends.
if (__DEV__) LogBox.ignoreLogs(['Sending']);

/** The service confirms a change a moment before it applies it. */
const SETTLING_TIME = 100;

/** Where this installation came from, as far as the attribution service has told. */
export const afConversionData = {
  media_source: '',
  campaign: '',
  adset: '',
  af_status: '',
  af_channel: '',
  adgroup: '',
  click_time: '',
};

const earlyLinks: AttributionLink[] = [];
let handleLink = (link: AttributionLink): void => {
  earlyLinks.push(link);
};

/** Hands every link to the web sign-in, which this layer can't import; those that came earlier have waited for it. */
export function handleAttributionLinks(handler: (link: AttributionLink) => void) {
  handleLink = handler;
  for (const link of earlyLinks.splice(0)) handler(link);
}

/** Starts the attribution service. It measures nothing before `startAppsFlyerSdk`. */
export async function appsflyer() {
  try {
    onAttributionLink((link) => handleLink(link));
  } catch (error) {
    console.error('Error appsflyer on deep linking:', error);
    logEvent('wt_udl_dl_error', undefined, 'all');
  }

  const start = Date.now();
  try {
    await initializeAttribution().catch((error) => {
      logStart(start, enums.opTypes.ERROR);
      throw error;
    });
    await introduceUser(start);
  } catch (error) {
    console.error('Error initializing AppsFlyer:', error);
  }

  if (isAndroid) resolveLaunchLink();
}

async function introduceUser(start: number) {
  await identityReady();
  const userId = getUserIdForProviders();

  const userAgent = await withLoggingExecutionTime(getWebViewUserAgent, 'getWebViewUserAgentAsync')();
  logInitializerFunnelEvent(FunnelEventStep.APPSFLYER_RETRIEVED_WEB_VIEW_USER_AGENT);

  const setData = withLoggingExecutionTime(setAppsFlyerAdditionalData, 'setAppsFlyerAdditionalData');
  await setData({ user_agent: userAgent ?? '' });
  logInitializerFunnelEvent(FunnelEventStep.APPSFLYER_SET_ADDITIONAL_DATA);

  // Reports its own failure, and start-up has no use for the confirmation.
  if (userId) setAppsFlyerUserId(userId).catch(() => {});
  logInitializerFunnelEvent(FunnelEventStep.APPSFLYER_SET_USER_ID);

  logStart(start, enums.opTypes.SUCCESS);
  logInitializerFunnelEvent(FunnelEventStep.APPSFLYER_INITIALIZED);
}

function logStart(start: number, info: 'success' | 'error') {
  if (getState().analytics.runCount !== 1) return;
  const source = enums.splashInitializerTypes.APPSFLYER;
  logEvent('splash_initializer', { source, amount: Date.now() - start, info });
}

export async function startAppsFlyerSdk() {
  try {
    startAttribution();
  } catch (error) {
    console.error('Error starting AppsFlyer SDK:', error);
    throw error;
  }
  await delay(SETTLING_TIME);
}

export async function setAppsFlyerUserId(id: string) {
  try {
    await setAttributionUserId(id);
  } catch (error) {
    console.error('Error setting AppsFlyer customer user id:', error);
    throw error;
  }
  await delay(SETTLING_TIME);
}

export async function setAppsFlyerAdditionalData(data: Record<string, string>) {
  try {
    return await setAttributionData(data);
  } catch (error) {
    console.error('Error setting AppsFlyer additional data:', error);
    throw error;
  }
}

/** Tells the attribution service who signed up. Nobody needs to wait for it, and it never fails its caller. */
export async function setAdditionalAuthData(
  user: Pick<User, 'displayName' | 'providerData'>,
  // The service keeps what the account screens and the web sign-in report apart.
  emailField: 'email' | 'userEmail' = 'userEmail',
) {
  try {
    const [facebookAnonymousId, fbLoginId] = await Promise.all([
      getSocialAnonymousId(),
      getSocialProfileId(),
    ]);
    const names = user.displayName?.split(' ');
    const data = {
      firstName: names?.at(0),
      lastName: names?.at(-1),
      [emailField]: user.providerData[0]?.email,
      facebookAnonymousId,
      fbLoginId,
    };
    await setAppsFlyerAdditionalData(withoutGaps(data));
    logEvent('signup_successful', undefined, 'all');
  } catch (error) {
    console.error('Error on setting additional auth data to AppsFlyer', error);
  }
}

// Otherwise each event would go on telling who had signed up, also the next user's.
onAccountChange({ left: () => setAppsFlyerAdditionalData({}) });

function withoutGaps(data: Record<string, string | null | undefined>) {
  return Object.fromEntries(
    Object.entries(data).filter((entry): entry is [string, string] => entry[1] != null),
  );
}
