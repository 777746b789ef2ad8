/*
 * Composes the login page from the shared form parts, while `useLogin` supplies the form, the
 * submission and the other ways to sign in. The fields share one `control`, so the values gather
 * in the form and not in this component. The keyboard leads from the email to the password, and
 * from there submits just as the button does.
 */
import { Button, Text, TextButton, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { AccountPage } from './forms/account-page';
import { FormTextField } from './forms/form-text-field';
import { SocialLoginButton } from './forms/social-buttons';
import { useLogin } from './use-login';

export function Login() {
  // `focus` must be able to reach a field that is still only a label: the ref that `FormTextField`
  // registers opens the field before giving it the keyboard.
  const { control, submit, isSubmitting, focus, options, openResetPassword } = useLogin();
  // No `onNext` on the password, as it is the last field: its key submits instead. The block of
  // other providers, with its heading, is left out if there are none, so no heading stands over an
  // empty row.
  return (
    <AccountPage title={t('auth:logIn')} subtitle={t('auth:signUpMotto')}>
      <View space={normalizedSizes.size3}>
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
          autoComplete="current-password"
          returnKeyType="go"
          onSubmitEditing={submit}
        />
        <View style={{ alignSelf: 'flex-end' }}>
          <TextButton
            text={t('auth:forgotPassword')}
            textProps={{ variant: 'footnote2', weight: 'medium' }}
            viewProps={{ px: 0 }}
            onPress={openResetPassword}
          />
        </View>
      </View>
      <Button title={t('auth:login')} loading={isSubmitting} onPress={submit} />
      {options.length > 0 && (
        <View space={normalizedSizes.size4}>
          <Text variant="footnote2" center color={colorTokens.foreground.mediumEmphasis}>
            {t('auth:orContinueWith')}
          </Text>
          <View row center space={normalizedSizesWidth.size4}>
            {options.map((option) => (
              <SocialLoginButton key={option.id} {...option} />
            ))}
          </View>
        </View>
      )}
    </AccountPage>
  );
}
