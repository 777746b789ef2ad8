import { dispatch } from '@/core/app-store';
import { auth } from '@/platform/identity';
import { W2aAnalyticsService } from './analytics';
import type { WebLink } from './parse';
import { setUnifiedDeepLinkData } from './slice';
import { ReferrerParamMapper, type W2aSource } from './sources';

/** Only an anonymous user, or nobody, gives way to the account that a link names. */
export const isSignedIn = () => !!auth.currentUser && !auth.currentUser.isAnonymous;

/** Keeps what a link said until the sign-in takes it. */
export function initializeAutoLoginContext(source: W2aSource, link: WebLink) {
  const { authId, email, password, linkSource } = link;
  const referrer = ReferrerParamMapper[source];
  W2aAnalyticsService.logCustomInstall({ auth_id: authId, email, link_source: linkSource, referrer });
  // Nothing will ask for the password of somebody who is here already.
  const kept = isSignedIn() ? null : password;
  dispatch(setUnifiedDeepLinkData({ email, password: kept, referrer, authId, linkSource }));
}
