import type { ReactNode } from 'react';
import { type TranslationKey, t } from '@/core/translations';
import { showAlert } from '@/platform/alert';
import { AppleIcon, FacebookIcon, GoogleIcon } from '../forms/icons';
import { type SocialSignOption, SocialSignOptions } from './sign-options';
import type { useAuth } from './use-auth';

export type SignOption = {
  id: SocialSignOption;
  label: string;
  icon: ReactNode;
  loading?: boolean;
  onPress: () => void;
};

/** A button for each provider. A user who cancels has nothing to be told; a failure has its alert. */
export function useSocialOptions(
  { loginWithApple, loginWithFacebook, loginWithGoogle, pendingStatus }: ReturnType<typeof useAuth>,
  onSignedIn: () => void,
): SignOption[] {
  const signIn = (login: () => Promise<boolean>, failure: TranslationKey) => async () => {
    try {
      if (await login()) onSignedIn();
    } catch {
      showAlert(t('common:warning'), t(failure));
    }
  };
  return [
    {
      id: SocialSignOptions.APPLE,
      label: t('auth:socials:apple'),
      icon: <AppleIcon />,
      loading: pendingStatus === 'APPLE_SIGN_IN',
      onPress: signIn(loginWithApple, 'auth:failedToAppleSignIn'),
    },
    {
      id: SocialSignOptions.FACEBOOK,
      label: t('auth:socials:facebook'),
      icon: <FacebookIcon />,
      loading: pendingStatus === 'FACEBOOK_SIGN_IN',
      onPress: signIn(loginWithFacebook, 'auth:failedToFacebookSignIn'),
    },
    {
      id: SocialSignOptions.GOOGLE,
      label: t('auth:socials:google'),
      icon: <GoogleIcon />,
      loading: pendingStatus === 'GOOGLE_SIGN_IN',
      onPress: signIn(loginWithGoogle, 'auth:failedToGoogleSignIn'),
    },
  ];
}
