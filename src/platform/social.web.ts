import { keptId } from './browser/kept-id';
import { record } from './browser/recorder';
import { chooseSocialAccount } from './browser/social-account';

export interface SocialLogin {
  isCancelled: boolean;
  accessToken: string | null;
}

let profileId: string | null = null;

export async function setAdvertiserTracking(enabled: boolean): Promise<void> {
  record('social', 'set_advertiser_tracking', { enabled });
}

export const initializeSocial = (): void => record('social', 'initialize');
export const logSocialEvent = (name: string): void => record('social', name);

export async function getSocialAnonymousId(): Promise<string | null> {
  return keptId('social-id');
}

export async function getSocialProfileId(): Promise<string | null> {
  return profileId;
}

export async function loginToSocial(): Promise<SocialLogin> {
  const account = await chooseSocialAccount('facebook');
  profileId = account && (JSON.parse(account).sub ?? null);
  return { isCancelled: account === null, accessToken: account };
}
