/*
 * Builds the sign-up page, whose choices are the social providers followed by mail, filtered by
 * remote configuration. A visitor from the Facebook campaign gets a different mail page, a
 * different way out and an extra event. While a sign-in is pending, the provider buttons and the
 * way to the login page are disabled together, but the close button is not.
 */
import { router } from 'expo-router';
import { useEffect } from 'react';
import { logEvent } from '@/analytics/log-event';
import { View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { leavePage } from '@/core/leave-page';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { AccountPage } from './forms/account-page';
import { AlreadyHaveAccount } from './forms/already-have-account';
import { MailIcon } from './forms/icons';
import { SocialSignButton } from './forms/social-buttons';
import { leaveAccountPages } from './session/leave-account-pages';
import { getVisibleSignOptions, SocialSignOptions } from './session/sign-options';
import { useAuth } from './session/use-auth';
import { useIsFacebookCampaign } from './session/use-facebook-campaign';
import { type SignOption, useSocialOptions } from './session/use-social-options';

/** Offers every way to an account. */
export function MainAuth() {
  const account = useAuth();
  // Any status other than `IDLE` counts, whichever provider it belongs to.
  const isSigningIn = account.pendingStatus !== 'IDLE';
  const { signInOptions } = useAppSelector(selectRemoteConfig).values;
  const isFacebookCampaign = useIsFacebookCampaign();
  // As an effect, it logs when the page opens in the campaign or when the value turns true later,
  // and not at every render.
  useEffect(() => {
    if (isFacebookCampaign) logEvent('lnd_onboarding_sign_in', {}, 'all');
  }, [isFacebookCampaign]);

  // Serves both the close button and, through `leaveAccountPages`, the social options. In the
  // campaign it goes back to the home tab instead of leaving just this page.
  const leave = () => {
    if (isFacebookCampaign) router.dismissTo('/(tabs)/home');
    else leavePage();
  };
  const logIn = () => {
    logEvent('already_registered_clicked', {}, 'all');
    router.push('/login');
  };

  const mail: SignOption = {
    id: SocialSignOptions.MAIL,
    label: t('auth:socials:mail'),
    icon: <MailIcon />,
    onPress: () => router.push(isFacebookCampaign ? '/(onboarding)/onboarding-email-signup' : '/signup'),
  };
  // `useSocialOptions` is a hook although it stands inside an array, so this call must stay
  // unconditional and run at every render.
  const options = getVisibleSignOptions(
    [...useSocialOptions(account, () => leaveAccountPages(leave)), mail],
    signInOptions,
  );

  return (
    <AccountPage title={t('auth:signUp')} subtitle={t('auth:signUpMotto')} onClose={leave}>
      {options.length > 0 && (
        <View space={normalizedSizes.size3}>
          {options.map((option) => (
            <SocialSignButton key={option.id} {...option} disabled={isSigningIn} />
          ))}
        </View>
      )}
      <AlreadyHaveAccount login={t('auth:login')} disabled={isSigningIn} onPress={logIn} />
    </AccountPage>
  );
}
