import {
  AccessToken,
  AEMReporterIOS,
  AppEventsLogger,
  LoginManager,
  Settings,
} from 'react-native-fbsdk-next';
import { noteNotConfigured } from './not-configured';
import { isiOS } from './os';
import { settings } from './settings';

export interface SocialLogin {
  isCancelled: boolean;
  accessToken: string | null;
}

const isConfigured = settings.socialAppId !== '';

export async function setAdvertiserTracking(enabled: boolean): Promise<void> {
  if (isConfigured) await Settings.setAdvertiserTrackingEnabled(enabled);
}

export function initializeSocial(): void {
  if (isConfigured) Settings.initializeSDK();
  else noteNotConfigured('The social network', 'EXPO_PUBLIC_SOCIAL_APP_ID');
}

export function logSocialEvent(name: string): void {
  if (!isConfigured) return;
  AEMReporterIOS.logAEMEvent(name, 0);
  if (isiOS) AppEventsLogger.logEvent(name);
}

export async function getSocialAnonymousId(): Promise<string | null> {
  return isConfigured ? AppEventsLogger.getAnonymousID() : null;
}

/**
 * Not from the library's `Profile`: having answered that there is none, it answers again when somebody signs in with
 * Facebook, and a second answer closes the application (`FBProfileModule`).
 */
export async function getSocialProfileId(): Promise<string | null> {
  const token = isConfigured ? await AccessToken.getCurrentAccessToken() : null;
  return token?.userID ?? null;
}

export async function loginToSocial(): Promise<SocialLogin> {
  if (!isConfigured) throw new Error('The social network is not configured');
  // The service refuses anybody else as long as it remembers the last one (`LoginClient`).
  LoginManager.logOut();
  const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
  if (isCancelled) return { isCancelled, accessToken: null };
  const token = await AccessToken.getCurrentAccessToken();
  return { isCancelled: false, accessToken: token?.accessToken ?? null };
}
