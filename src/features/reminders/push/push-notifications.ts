import { logEvent } from '@/analytics/log-event';
import { setUserProperty } from '@/analytics/user-properties';
import { getState, subscribe } from '@/core/app-store';
import { sendNotificationToken } from '@/core/identity/notification-token';
import { lng } from '@/core/translations';
import { crashlytics } from '@/platform/crash-reports';
import {
  addPushTag,
  canRequestPushPermission,
  getPushPermission,
  initializePush,
  loginToPush,
  onPushPermissionChange,
  onPushTokenChange,
  requestPushPermission,
  setPushLanguage,
} from '@/platform/push';

type PushInitState = 'idle' | 'initializing' | 'initialized' | 'failed';

let initState: PushInitState = 'idle';
let lastStart = Promise.resolve(false);

/** Starts the push service, once however often it is asked to; after a failure, anew. */
export function onesignal(): Promise<boolean> {
  if (initState === 'idle' || initState === 'failed') {
    initState = 'initializing';
    lastStart = start();
  }
  return lastStart;
}

/** Unlike `onesignal`, it doesn't start the service anew after a failure. */
export const waitForOneSignalInitialization = () => (initState === 'idle' ? onesignal() : lastStart);

async function start(): Promise<boolean> {
  let stopListening = () => {};
  try {
    if (!initializePush()) {
      initState = 'failed';
      return false;
    }
    setPushLanguage(lng);
    stopListening = registerNotificationListeners();
    const { userId } = getState().user;
    if (userId) loginToPush(userId);

    const [permissionValue, isAbFlagEnabled] = await Promise.all([
      syncNotificationPermissionProperty(),
      syncPushNotificationAbFlagProperty(),
    ]);
    subscribeStoreSync(isAbFlagEnabled);
    logEvent(
      'push_notification_properties_set',
      { userId: userId || null, permissionValue, isAbFlagEnabled },
      'all',
    );
    initState = 'initialized';
    return true;
  } catch (error) {
    console.error('Error starting push notifications:', error);
    stopListening();
    crashlytics.recordError(error, 'onesignal :: initialize :: [CATCH]');
    initState = 'failed';
    return false;
  }
}

type PermissionAnswer = {
  /** Left out, the push service is asked. */
  hasPermission?: boolean;
  source?: 'initial' | 'permission_change' | 'prompt_result';
};

/** Tells the push service and analytics whether the user lets notifications through. */
export async function syncNotificationPermissionProperty({
  hasPermission,
  source = 'initial',
}: PermissionAnswer = {}): Promise<'allowed' | 'denied' | 'not_determined'> {
  const isPermitted = hasPermission ?? (await getPushPermission());
  // Nobody has refused anything as long as the system has not asked.
  if (!isPermitted && source === 'initial' && (await canRequestPushPermission())) return 'not_determined';
  return setPropertyAndTag('notifPermission', isPermitted ? 'allowed' : 'denied');
}

const getAbFlag = () => String(getState().remoteConfig.values.pushNotificationAbFlag);

const syncPushNotificationAbFlagProperty = () => setPropertyAndTag('pushNotificationAbFlag', getAbFlag());

async function setPropertyAndTag<Value extends string>(name: string, value: Value): Promise<Value> {
  await setUserProperty(name, value);
  addPushTag(name, value);
  return value;
}

function subscribeStoreSync(synced: string) {
  let last = synced;
  subscribe(() => {
    const flag = getAbFlag();
    if (flag === last) return;
    last = flag;
    syncPushNotificationAbFlagProperty().catch((error) =>
      crashlytics.recordError(error, 'onesignal :: syncPushAbFlag :: [CATCH]'),
    );
  });
}

function registerNotificationListeners() {
  const stops = [
    onPushPermissionChange((hasPermission) => {
      syncNotificationPermissionProperty({ hasPermission, source: 'permission_change' }).catch((error) =>
        crashlytics.recordError(error, 'onesignal :: permissionChangeListener :: [CATCH]'),
      );
    }),
    onPushTokenChange(sendNotificationToken),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

/** Asks for notifications unless they are permitted; one whom the system asks no more is led to its settings. */
export async function requestNotificationPermission(): Promise<boolean> {
  try {
    // Onboarding may get here before a slow start-up has got to the push service.
    if (!(await onesignal())) return false;
    const isPermitted = (await getPushPermission()) || (await requestPushPermission(true));
    await syncNotificationPermissionProperty({ source: 'prompt_result' });
    return isPermitted;
  } catch (error) {
    console.error('Error requesting the notification permission:', error);
    logEvent('onesignal_request_permission_error');
    crashlytics.recordError(error, 'requestNotificationPermission :: [CATCH]');
    return false;
  }
}
