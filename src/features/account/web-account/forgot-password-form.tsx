/*
 * Asks for the address to which the mail for a new password shall go. The form holds nothing
 * itself: the owner passes the text, its error and the state of the button, and learns of typing
 * and of the press through the two callbacks.
 */
import { Button, View } from '@/components';
import { t } from '@/core/translations';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { AuthInput } from './auth-input';
import { StepHeader } from './step-header';

type ForgotPasswordFormProps = {
  email: string;
  /**
   * Any text that is not empty is drawn beneath the field by AuthInput and also turns the typed
   * address to the warning colour.
   */
  emailError?: string;
  ctaDisabled: boolean;
  ctaLoading?: boolean;
  onEmailChange: (email: string) => void;
  onCtaPress: () => void;
};

/**
 * Unlike in the sign-in form, the keyboard's return key is not wired to onCtaPress; the button
 * alone calls it.
 */
export function ForgotPasswordForm({
  email,
  emailError,
  ctaDisabled,
  ctaLoading,
  onEmailChange,
  onCtaPress,
}: ForgotPasswordFormProps) {
  return (
    <>
      <StepHeader
        title={t('auth:authenticationFlow.forgotPassword.title')}
        subtitle={t('auth:authenticationFlow.forgotPassword.subtitle')}
      />
      <View space={normalizedSizes.size5} px={normalizedSizesWidth.size5}>
        <AuthInput
          variant="email"
          placeholder={t('auth:authenticationFlow.forgotPassword.emailPlaceholder')}
          value={email}
          error={emailError}
          onChangeText={onEmailChange}
        />
        <Button
          title={t('auth:authenticationFlow.forgotPassword.ctaButton')}
          disabled={ctaDisabled}
          loading={ctaLoading}
          onPress={onCtaPress}
        />
      </View>
    </>
  );
}
