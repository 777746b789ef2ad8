/*
 * Holds the logic of the login page and hands it the form, the visible social options and the way
 * to a new password. A manual login runs in a fixed order: sign in, load the profile, report to
 * analytics, leave the page. Failing at either of the first two steps stops it and keeps the user
 * where they are. Social logins get the same leave function, so both ways end on the same pages.
 */
import { router } from 'expo-router';
import { logEvent } from '@/analytics/log-event';
import { setWebUserProperties } from '@/analytics/user-properties';
import { getState } from '@/core/app-store';
import { useAppSelector } from '@/core/hooks';
import { useLazyGetMeQuery } from '@/core/identity/endpoints';
import { isWebPlatform } from '@/core/identity/user-slice';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { t } from '@/core/translations';
import { showAlert } from '@/platform/alert';
import { auth } from '@/platform/identity';
import { useAccountForm } from './forms/use-account-form';
import { defaultLoginFormValues, getLoginFormValidation } from './forms/validation';
import { leaveAccountPages } from './session/leave-account-pages';
import { getVisibleSignOptions } from './session/sign-options';
import { useAuth } from './session/use-auth';
import { useIsFacebookCampaign } from './session/use-facebook-campaign';
import { useSocialOptions } from './session/use-social-options';
import { W2aAnalyticsService } from './web-to-app/analytics';

type Credentials = typeof defaultLoginFormValues;

export function useLogin() {
  const account = useAuth();
  const [getMe] = useLazyGetMeQuery();
  const isFacebookCampaign = useIsFacebookCampaign();
  const { signInOptions } = useAppSelector(selectRemoteConfig).values;

  // Reads the store when it is called, since a value taken at render could date from before the
  // login that is just ending. A web account or a campaign leads to home, all others to the
  // profile.
  const leave = () => {
    const isWebAccount = isWebPlatform(getState().user.platform);
    const page = isWebAccount || isFacebookCampaign ? '/(tabs)/home' : '/(tabs)/profile';
    leaveAccountPages(() => router.dismissTo(page));
  };

  const logIn = async ({ email, password }: Credentials) => {
    const isSignedIn = await account.loginWithEmail({ email, password });
    // After a wrong password this is still the user from before.
    const authId = auth.currentUser?.uid ?? '';
    const referrer = 'organic';
    const { linkSource } = getState().webToApp.unifiedDeepLinkData;
    // Built before the result is looked at, because the failure event and the later
    // logUserRecognized both send it.
    const manual = { auth_id: authId, email, link_source: linkSource, referrer, login_type: 'manual' };

    if (!isSignedIn) {
      // The user has already been told why.
      const payload = { ...manual, provider: 'email' };
      W2aAnalyticsService.logW2aEvent({ name: 'wt_auth_manual_login_fail', payload });
      return;
    }
    // Signing in is not enough: without a profile no success event is logged, and the page stays
    // open behind the alert.
    const answer = await getMe(authId);
    if (!answer.data) {
      showAlert(t('common:warning'), t('auth:failedToLogin'));
      return;
    }
    const payload = { auth_id: authId, email, referrer, provider: 'email' };
    W2aAnalyticsService.logW2aEvent({ name: 'wt_auth_manual_login_ok', payload });
    // A profile without a session gives null, which is still written to the user properties.
    const platform = answer.data.data.userSession?.platform ?? null;
    setWebUserProperties({ platform });
    if (isWebPlatform(platform)) W2aAnalyticsService.logUserRecognized(manual);
    leave();
  };

  const form = useAccountForm(defaultLoginFormValues, getLoginFormValidation, logIn);
  const openResetPassword = () => {
    logEvent('reset_password_clicked', {}, 'all');
    router.push('/reset-password');
  };
  // The remote signInOptions take part in choosing which of the social options are shown.
  const options = getVisibleSignOptions(useSocialOptions(account, leave), signInOptions);

  return { ...form, options, openResetPassword };
}
