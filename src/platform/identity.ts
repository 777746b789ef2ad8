import {
  AppleAuthProvider,
  connectAuthEmulator,
  FacebookAuthProvider,
  type FirebaseAuthTypes,
  GoogleAuthProvider,
  getAuth,
} from '@react-native-firebase/auth';
import { settings } from './settings';

export {
  createUserWithEmailAndPassword,
  deleteUser,
  getIdToken,
  onIdTokenChanged,
  reload,
  sendPasswordResetEmail,
  signInAnonymously,
  signInWithCredential,
  signInWithEmailAndPassword,
  signOut,
  updateProfile,
} from '@react-native-firebase/auth';

export type User = FirebaseAuthTypes.User;

export const auth = getAuth();

if (!settings.usesHostedProject) {
  connectAuthEmulator(auth, settings.signInUrl, { disableWarnings: true });
}

/** Resolves once `auth.currentUser` tells who is signed in: at once here, a moment late in a browser. */
export async function identityReady(): Promise<void> {}

export const googleCredential = (idToken: string) => GoogleAuthProvider.credential(idToken);
export const facebookCredential = (accessToken: string) => FacebookAuthProvider.credential(accessToken);
export const appleCredential = (identityToken: string) => AppleAuthProvider.credential(identityToken);
