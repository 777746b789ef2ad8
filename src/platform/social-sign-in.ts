import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { settings } from './settings';
import type { AppleAccount } from './social-sign-in-types';

/** Asks for a Google account and returns its ID token, or null when the user cancelled. */
export async function signInWithGoogle(): Promise<string | null> {
  GoogleSignin.configure({
    webClientId: settings.googleWebClientId,
    offlineAccess: true,
    forceCodeForRefreshToken: true,
  });
  // Without this the SDK takes the last account and shows no chooser.
  await GoogleSignin.signOut();
  await GoogleSignin.hasPlayServices();
  try {
    const { data } = await GoogleSignin.signIn();
    return data?.idToken ?? null;
  } catch (error) {
    // The SDK gives up a call for a later one (`PromiseWrapper`), which another page has made and will answer to.
    if ((error as { code?: string }).code === statusCodes.IN_PROGRESS) return null;
    throw error;
  }
}

export async function signOutOfGoogle(): Promise<void> {
  if (GoogleSignin.getCurrentUser()) await GoogleSignin.signOut();
}

/** Asks for an Apple account; null when the user cancelled. */
export async function signInWithApple(): Promise<AppleAccount | null> {
  try {
    const { identityToken, fullName } = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL],
    });
    return identityToken ? { identityToken, fullName } : null;
  } catch (error) {
    if ((error as { code?: string }).code === 'ERR_REQUEST_CANCELED') return null;
    throw error;
  }
}
