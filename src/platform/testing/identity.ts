import type { User as PhoneUser } from '../identity';
import { onReset } from './phone';

export type User = Pick<PhoneUser, 'uid' | 'email' | 'displayName' | 'isAnonymous' | 'providerData'>;
type Auth = { currentUser: User | null };
type Credential = { providerId: string; token: string };

export const auth: Auth = { currentUser: null };

const accounts = new Map<string, { user: User; password: string }>();
/** Whose first token has been replaced. */
const renewed = new Set<string>();
const listeners = new Set<(user: User | null) => void>();
let lastNumber = 0;

onReset(() => {
  auth.currentUser = null;
  accounts.clear();
  renewed.clear();
  listeners.clear();
  lastNumber = 0;
});

class IdentityError extends Error {
  constructor(readonly code: string) {
    super(code);
  }
}

function makeUser(details: Partial<User>): User {
  lastNumber += 1;
  const email = details.email ?? null;
  const providerData = email ? [{ uid: email, email, providerId: 'password' }] : [];
  return {
    uid: `user-${lastNumber}`,
    email,
    displayName: null,
    isAnonymous: false,
    providerData: providerData as User['providerData'],
    ...details,
  };
}

async function enter(user: User | null): Promise<{ user: User }> {
  auth.currentUser = user;
  for (const listener of listeners) listener(user);
  return { user: user as User };
}

export async function identityReady(): Promise<void> {}
export const signInAnonymously = async (_auth: Auth) => enter(makeUser({ isAnonymous: true }));

export async function signInWithEmailAndPassword(_auth: Auth, email: string, password: string) {
  const account = accounts.get(email);
  if (!account) throw new IdentityError('auth/user-not-found');
  if (account.password !== password) throw new IdentityError('auth/wrong-password');
  return enter(account.user);
}

export async function createUserWithEmailAndPassword(_auth: Auth, email: string, password: string) {
  if (accounts.has(email)) throw new IdentityError('auth/email-already-in-use');
  if (password.length < 6) throw new IdentityError('auth/weak-password');
  const user = makeUser({ email });
  accounts.set(email, { user, password });
  return enter(user);
}

export const signInWithCredential = async (_auth: Auth, { providerId, token }: Credential) =>
  enter(makeUser({ email: `${token}@${providerId}` }));

export async function sendPasswordResetEmail(_auth: Auth, email: string): Promise<void> {
  if (!accounts.has(email)) throw new IdentityError('auth/user-not-found');
}

export async function updateProfile(user: User, profile: { displayName?: string | null }): Promise<void> {
  Object.assign(user, profile);
}

export async function reload(_user: User): Promise<void> {}

export async function deleteUser(user: User): Promise<void> {
  if (user.email) accounts.delete(user.email);
  await enter(null);
}

export async function signOut(_auth: Auth): Promise<void> {
  await enter(null);
}

export async function getIdToken({ uid }: User, forceRefresh = false) {
  if (forceRefresh) renewed.add(uid);
  return renewed.has(uid) ? `new token of ${uid}` : `token of ${uid}`;
}

export function onIdTokenChanged(_auth: Auth, listener: (user: User | null) => void): () => void {
  listeners.add(listener);
  listener(auth.currentUser);
  return () => listeners.delete(listener);
}

export const googleCredential = (token: string): Credential => ({ providerId: 'google.com', token });
export const facebookCredential = (token: string): Credential => ({ providerId: 'facebook.com', token });
export const appleCredential = (token: string): Credential => ({ providerId: 'apple.com', token });
