import { setAdditionalAuthData } from '@/analytics/attribution';
import { getState } from '@/core/app-store';
import { auth, signInWithEmailAndPassword } from '@/platform/identity';
import { identityErrorCode } from '../session/identity-errors';
import { enterAccount } from '../session/sign-in-and-out';
import { W2aAnalyticsService } from './analytics';
import { isSignedIn } from './auto-login-context';

export const W2aAuthService = {
  checkIfAutoLoginIsAvailable(): boolean {
    const { email, password } = getState().webToApp.unifiedDeepLinkData;
    return !isSignedIn() && !!email && !!password;
  },

  /** Signs in with what the link said. Never fails: it tells whether it worked. */
  async autoLogin(): Promise<{ isSuccess: boolean; error?: unknown }> {
    const { authId, email, password, linkSource, referrer } = getState().webToApp.unifiedDeepLinkData;
    if (!email || !password) return { isSuccess: false };
    const payload = {
      auth_id: String(authId),
      email,
      link_source: linkSource,
      referrer: referrer ?? 'organic',
    };
    try {
      await enterAccount(async () => {
        await signInWithEmailAndPassword(auth, email, password);
        W2aAnalyticsService.logW2aEvent({ name: 'wt_auth_auto_login_ok', payload });
      });
    } catch (error) {
      const error_type = identityErrorCode(error);
      W2aAnalyticsService.logW2aEvent({
        name: 'wt_auth_auto_login_fail',
        payload: { ...payload, error_type },
      });
      return { isSuccess: false, error };
    }
    if (auth.currentUser) void setAdditionalAuthData(auth.currentUser);
    return { isSuccess: true };
  },
};
