import { LogLevel, OneSignal } from 'react-native-onesignal';
import { noteNotConfigured } from './not-configured';
import { settings } from './settings';

// The SDK must not be called before it has its application id.
const isConfigured = settings.pushAppId !== '';

export function initializePush(): void {
  if (!isConfigured) {
    noteNotConfigured('Push notifications', 'EXPO_PUBLIC_PUSH_APP_ID');
    return;
  }
  OneSignal.Debug.setLogLevel(LogLevel.None);
  OneSignal.initialize(settings.pushAppId);
}

export function setPushLanguage(languageCode: string): void {
  if (isConfigured) OneSignal.User.setLanguage(languageCode);
}

export function loginToPush(userId: string): void {
  if (isConfigured) OneSignal.login(userId);
}

export function addPushTag(name: string, value: string): void {
  if (isConfigured) OneSignal.User.addTag(name, value);
}

export async function getPushPermission(): Promise<boolean> {
  return isConfigured && OneSignal.Notifications.getPermissionAsync();
}

export async function canRequestPushPermission(): Promise<boolean> {
  return isConfigured && OneSignal.Notifications.canRequestPermission();
}

/** With `fallbackToSettings`, a user whom the system asks no more is offered its notification settings. */
export async function requestPushPermission(fallbackToSettings: boolean): Promise<boolean> {
  return isConfigured && OneSignal.Notifications.requestPermission(fallbackToSettings);
}

export function onPushPermissionChange(listener: (granted: boolean) => void): () => void {
  if (!isConfigured) return () => {};
  OneSignal.Notifications.addEventListener('permissionChange', listener);
  return () => OneSignal.Notifications.removeEventListener('permissionChange', listener);
}

export async function getPushToken(): Promise<string | null> {
  return isConfigured ? OneSignal.User.pushSubscription.getTokenAsync() : null;
}
