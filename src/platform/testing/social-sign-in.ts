import type { AppleAccount } from '../social-sign-in-types';
import { phone } from './phone';

export const signInWithGoogle = async (): Promise<string | null> => phone.googleIdToken;
export async function signOutOfGoogle(): Promise<void> {}

export async function signInWithApple(): Promise<AppleAccount | null> {
  const { appleIdentityToken: identityToken, appleName: fullName } = phone;
  return identityToken === null ? null : { identityToken, fullName };
}
