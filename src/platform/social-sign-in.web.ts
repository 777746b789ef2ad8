import { chooseSocialAccount } from './browser/social-account';
import type { AppleAccount } from './social-sign-in-types';

export const signInWithGoogle = (): Promise<string | null> => chooseSocialAccount('google');
export async function signOutOfGoogle(): Promise<void> {}

export async function signInWithApple(): Promise<AppleAccount | null> {
  const identityToken = await chooseSocialAccount('apple');
  return identityToken === null ? null : { identityToken, fullName: null };
}
