import * as library from '@react-native-firebase/auth';
import { inTime } from './in-time';
import { settings } from './settings';

export const { onIdTokenChanged, signOut } = library;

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

export type User = library.FirebaseAuthTypes.User;

export const auth = library.getAuth();

if (!settings.usesHostedProject) {
  library.connectAuthEmulator(auth, settings.signInUrl, { disableWarnings: true });
}

/** Resolves once `auth.currentUser` tells who is signed in: at once here, a moment late in a browser. */
export async function identityReady(): Promise<void> {}

export const googleCredential = (idToken: string) => library.GoogleAuthProvider.credential(idToken);
export const facebookCredential = (accessToken: string) =>
  library.FacebookAuthProvider.credential(accessToken);
export const appleCredential = (identityToken: string) => library.AppleAuthProvider.credential(identityToken);
