import {
  browserLocalPersistence,
  connectAuthEmulator,
  FacebookAuthProvider,
  GoogleAuthProvider,
  initializeAuth,
  OAuthProvider,
} from 'firebase/auth';
import { firebaseApp } from './browser/firebase-app';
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
  type User,
  updateProfile,
} from 'firebase/auth';

// Not `getAuth`: it also prepares pop-up sign-in, which loads a script from the network.
export const auth = initializeAuth(firebaseApp, { persistence: browserLocalPersistence });

if (!settings.usesHostedProject) {
  connectAuthEmulator(auth, settings.signInUrl, { disableWarnings: true });
}

/** Resolves once `auth.currentUser` tells who is signed in: the stored user is read a moment after the start. */
export const identityReady = (): Promise<void> => auth.authStateReady();

export const googleCredential = (idToken: string) => GoogleAuthProvider.credential(idToken);
export const facebookCredential = (accessToken: string) => FacebookAuthProvider.credential(accessToken);
export const appleCredential = (identityToken: string) =>
  new OAuthProvider('apple.com').credential({ idToken: identityToken });
