/*
 * Shows the page on which an account is made from a name, an address and a password.
 * useAccountForm owns the form state, so the four text fields and the agreement box all write to
 * one control, and both the Button and the last field's "go" key run the same submit. The values
 * then reach signUp, which leaves the account pages only once signUpWithEmail has reported
 * success. Whether the user came by a Facebook campaign decides both where that leads and which
 * login page is offered instead.
 */
import { router } from 'expo-router';
import { type Control, useController } from 'react-hook-form';
import { logEvent } from '@/analytics/log-event';
import { Button, Checkbox, Text, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { richText, t } from '@/core/translations';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { AccountPage } from './forms/account-page';
import { AlreadyHaveAccount } from './forms/already-have-account';
import { FormTextField } from './forms/form-text-field';
import { useAccountForm } from './forms/use-account-form';
import { defaultSignUpFormValues, getSignUpFormValidation } from './forms/validation';
import { WebPageLink } from './forms/web-page-link';
import { leaveAccountPages } from './session/leave-account-pages';
import { useAuth } from './session/use-auth';
import { useIsFacebookCampaign } from './session/use-facebook-campaign';

/**
 * Derived from the default values, so a field added or renamed there changes what the control
 * accepts here and in AgreementCheck.
 */
type SignUpForm = typeof defaultSignUpFormValues;

export function SignUp() {
  const { signUpWithEmail } = useAuth();
  const isFacebookCampaign = useIsFacebookCampaign();

  // Takes just the three values the account call needs; confirmPassword and isAgreementChecked
  // stay behind in the form.
  const signUp = async ({ fullName, email, password }: SignUpForm) => {
    // A falsy result ends the matter here without a message, and the page stays open with what was
    // typed.
    if (await signUpWithEmail(fullName, email, password)) {
      // The navigation goes in as a callback, so leaveAccountPages decides when it runs. dismissTo
      // returns to the tab rather than stacking another page on top of this one.
      leaveAccountPages(() => router.dismissTo(isFacebookCampaign ? '/(tabs)/home' : '/(tabs)/profile'));
    }
  };
  const { control, focus, submit, isSubmitting } = useAccountForm(
    defaultSignUpFormValues,
    getSignUpFormValidation,
    signUp,
  );
  // push keeps this page beneath the login page, so going back from there returns to it.
  const logIn = () => {
    logEvent('already_registered_clicked', {}, 'all');
    router.push(isFacebookCampaign ? '/(onboarding)/onboarding-login' : '/login');
  };

  return (
    <AccountPage title={t('auth:signUp')} subtitle={t('auth:signUpMotto')}>
      <View space={normalizedSizes.size3}>
        <FormTextField
          control={control}
          name="fullName"
          label={t('auth:fullName')}
          keyboardType="email-address"
          autoComplete="name"
          onNext={() => focus('email')}
        />
        <FormTextField
          control={control}
          name="email"
          label={t('auth:email')}
          keyboardType="email-address"
          autoComplete="email"
          onNext={() => focus('password')}
        />
        <FormTextField
          control={control}
          name="password"
          label={t('auth:password')}
          isPassword
          autoComplete="new-password"
          onNext={() => focus('confirmPassword')}
        />
        <FormTextField
          control={control}
          name="confirmPassword"
          label={t('auth:rePassword')}
          isPassword
          autoComplete="new-password"
          returnKeyType="go"
          onSubmitEditing={submit}
        />
      </View>
      <AgreementCheck control={control} />
      <Button title={t('auth:signUp')} loading={isSubmitting} onPress={submit} />
      <AlreadyHaveAccount login={t('auth:logIn')} onPress={logIn} />
    </AccountPage>
  );
}

/**
 * The checkbox is no text field, so it is tied to the form by useController: field carries the
 * value both ways, and an invalid state marks the box instead of printing a message.
 */
function AgreementCheck({ control }: { control: Control<SignUpForm> }) {
  const { field, fieldState } = useController({ control, name: 'isAgreementChecked' });
  const { privacyPolicyUrl, termsUrl } = useAppSelector(selectRemoteConfig).values;
  // Called in two steps: the first fixes the address, the second gets the words to be linked from
  // richText. The list below therefore has to keep its order, privacy policy before terms.
  const linkTo = (uri: string) => (text: string) => (
    <WebPageLink uri={uri} variant="caption3" color={colorTokens.primary.default}>
      {text}
    </WebPageLink>
  );
  return (
    <View row centerX space={normalizedSizesWidth.size3} maxWidth="75%">
      <Checkbox
        aria-label={t('auth:validation:agreementRequired')}
        checked={field.value}
        hasError={fieldState.invalid}
        onChange={field.onChange}
      />
      <Text variant="caption3" color={colorTokens.foreground.lowEmphasis} style={{ flexShrink: 1 }}>
        {richText('auth:confirmationText', [linkTo(privacyPolicyUrl), linkTo(termsUrl)])}
      </Text>
    </View>
  );
}
