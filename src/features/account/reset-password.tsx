/*
 * Asks for an email address, has a reset link sent to it, and then replaces the form with a button
 * back. `useAccountForm` connects the field, its validation and the sending; the result lands in
 * `isSent`, which chooses both subtitle and content.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { Button } from '@/components';
import { t } from '@/core/translations';
import { AccountPage } from './forms/account-page';
import { FormTextField } from './forms/form-text-field';
import { useAccountForm } from './forms/use-account-form';
import { defaultResetPasswordFormValues, getResetPasswordFormValidation } from './forms/validation';
import { useAuth } from './session/use-auth';

export function ResetPassword() {
  const { resetPassword } = useAuth();
  // Takes the result of `resetPassword`: a false one leaves the form standing for another try.
  const [isSent, setIsSent] = useState(false);
  const { control, submit, isSubmitting } = useAccountForm(
    defaultResetPasswordFormValues,
    getResetPasswordFormValidation,
    async ({ email }) => setIsSent(await resetPassword(email)),
  );

  // The keyboard's send key and the button share `submit`, so both pass through the same form
  // handling. Going back returns to whichever page opened this one.
  return (
    <AccountPage
      title={t('auth:resetPassword:title')}
      subtitle={t(isSent ? 'auth:resetPassword:descriptionAfterSubmit' : 'auth:resetPassword:description')}
    >
      {isSent ? (
        <Button title={t('auth:login')} onPress={() => router.back()} />
      ) : (
        <>
          <FormTextField
            control={control}
            name="email"
            label={t('auth:email')}
            keyboardType="email-address"
            autoComplete="email"
            returnKeyType="send"
            onSubmitEditing={submit}
          />
          <Button title={t('auth:resetPassword:sendLink')} loading={isSubmitting} onPress={submit} />
        </>
      )}
    </AccountPage>
  );
}
