/*
 * Holds the starting values of the account forms and builds their zod resolvers, with the error
 * texts already translated. Small builders such as `email` and `password` are shared, so the forms
 * judge these values alike.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import { type TranslationKey, t } from '@/core/translations';

export const defaultLoginFormValues = { email: '', password: '' };
export const defaultResetPasswordFormValues = { email: '' };
/**
 * The order of the keys matters to `useAccountForm`: if both `email` and `password` fail, its
 * toast speaks of `email`, which stands first.
 */
export const defaultSignUpFormValues = {
  fullName: '',
  email: '',
  password: '',
  confirmPassword: '',
  isAgreementChecked: false,
};

// Functions, not constants: texts can be looked up only once the language is loaded.
const filled = (message: TranslationKey) => z.string().min(1, t(message));
/** Keyboards leave a blank behind an address that they suggested. */
const email = () =>
  filled('auth:validation:emailRequired')
    .trim()
    .pipe(z.email(t('auth:validation:emailInvalid')));
const password = () => filled('auth:validation:passwordRequired');

export const getLoginFormValidation = () => zodResolver(z.object({ email: email(), password: password() }));

export const getResetPasswordFormValidation = () => zodResolver(z.object({ email: email() }));

/**
 * The comparison of the two passwords needs the whole object, so it is a `refine` on it; `path`
 * files the error under `confirmPassword`, where the form looks for it.
 */
export const getSignUpFormValidation = () =>
  zodResolver(
    z
      .object({
        fullName: filled('auth:validation:fullNameRequired'),
        email: email(),
        password: password(),
        confirmPassword: filled('auth:validation:confirmPasswordRequired'),
        isAgreementChecked: z.boolean().refine(Boolean, t('auth:validation:agreementRequired')),
      })
      .refine((form) => form.password === form.confirmPassword, {
        path: ['confirmPassword'],
        error: t('auth:validation:passwordMismatch'),
      }),
  );
