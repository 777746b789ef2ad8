import { chooseSocialAccount } from './browser/social-account';

export const signInWithGoogle = (): Promise<string | null> => chooseSocialAccount('google');
export const signInWithApple = (): Promise<string | null> => chooseSocialAccount('apple');
