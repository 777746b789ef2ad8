import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { settings } from './settings';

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
  const { data } = await GoogleSignin.signIn();
  return data?.idToken ?? null;
}

/** Asks for an Apple account and returns its identity token, or null when there is none. */
export async function signInWithApple(): Promise<string | null> {
  const { identityToken } = await signInAsync({
    requestedScopes: [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL],
  });
  return identityToken;
}
