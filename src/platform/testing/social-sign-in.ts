import { phone } from './phone';

export const signInWithGoogle = async (): Promise<string | null> => phone.googleIdToken;
export const signInWithApple = async (): Promise<string | null> => phone.appleIdentityToken;
