import * as library from '@react-native-firebase/auth';
import {
  AppleAuthProvider,
  connectAuthEmulator,
  FacebookAuthProvider,
  type FirebaseAuthTypes,
  GoogleAuthProvider,
  getAuth,
} from '@react-native-firebase/auth';
import { inTime } from './in-time';
import { settings } from './settings';

export { onIdTokenChanged, signOut } from '@react-native-firebase/auth';

/** The library waits for ever on a connection that has died, and with it whoever wants to sign in next. */
const limited =
  <Given extends unknown[], Result>(call: (...given: Given) => Promise<Result>) =>
  (...given: Given) =>
    inTime(call(...given), 60_000);

export const createUserWithEmailAndPassword = limited(library.createUserWithEmailAndPassword);
export const deleteUser = limited(library.deleteUser);
export const getIdToken = limited(library.getIdToken);
export const reload = limited(library.reload);
export const sendPasswordResetEmail = limited(library.sendPasswordResetEmail);
export const signInAnonymously = limited(library.signInAnonymously);
export const signInWithCredential = limited(library.signInWithCredential);
export const signInWithEmailAndPassword = limited(library.signInWithEmailAndPassword);
export const updateProfile = limited(library.updateProfile);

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
