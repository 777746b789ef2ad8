import { LogLevel, OneSignal, type PushSubscriptionChangedState } from 'react-native-onesignal';
import { noteNotConfigured } from './not-configured';
import { settings } from './settings';

// The SDK must not be called before it has its application id.
let isInitialized = false;

/** False when the service is not configured: it then stays off, and all else here does nothing. */
export function initializePush(): boolean {
  if (settings.pushAppId === '') {
    noteNotConfigured('Push notifications', 'EXPO_PUBLIC_PUSH_APP_ID');
    return false;
  }
  OneSignal.Debug.setLogLevel(LogLevel.None);
  OneSignal.initialize(settings.pushAppId);
  isInitialized = true;
  return true;
}

export function setPushLanguage(languageCode: string): void {
  if (isInitialized) OneSignal.User.setLanguage(languageCode);
}

export function loginToPush(userId: string): void {
  if (isInitialized) OneSignal.login(userId);
}

export function addPushTag(name: string, value: string): void {
  if (isInitialized) OneSignal.User.addTag(name, value);
}

export async function getPushPermission(): Promise<boolean> {
  return isInitialized && OneSignal.Notifications.getPermissionAsync();
}

export async function canRequestPushPermission(): Promise<boolean> {
  return isInitialized && OneSignal.Notifications.canRequestPermission();
}

/** With `fallbackToSettings`, a user whom the system asks no more is offered its notification settings. */
export async function requestPushPermission(fallbackToSettings: boolean): Promise<boolean> {
  return isInitialized && OneSignal.Notifications.requestPermission(fallbackToSettings);
}

export function onPushPermissionChange(listener: (granted: boolean) => void): () => void {
  if (!isInitialized) return () => {};
  OneSignal.Notifications.addEventListener('permissionChange', listener);
  return () => OneSignal.Notifications.removeEventListener('permissionChange', listener);
}

/** A new installation gets its token some seconds after the service has started. */
export function onPushTokenChange(listener: () => void): () => void {
  if (!isInitialized) return () => {};
  const { pushSubscription } = OneSignal.User;
  const follow = ({ previous, current }: PushSubscriptionChangedState) => {
    if (current.token !== previous.token) listener();
  };
  pushSubscription.addEventListener('change', follow);
  return () => pushSubscription.removeEventListener('change', follow);
}

export async function getPushToken(): Promise<string | null> {
  return isInitialized ? OneSignal.User.pushSubscription.getTokenAsync() : null;
}
