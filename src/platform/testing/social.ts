import type { SocialLogin } from '../social';
import { phone, record } from './phone';

export type { SocialLogin };

export async function setAdvertiserTracking(enabled: boolean): Promise<void> {
  record('social', 'set_advertiser_tracking', { enabled });
}

export const initializeSocial = (): void => record('social', 'initialize');
export const logSocialEvent = (name: string): void => record('social', name);
export const getSocialAnonymousId = async (): Promise<string | null> => 'social-id';
export const getSocialProfileId = async (): Promise<string | null> => null;

export async function loginToSocial(): Promise<SocialLogin> {
  return { isCancelled: phone.socialAccessToken === null, accessToken: phone.socialAccessToken };
}
