import { type TranslationKey, t } from '@/core/translations';

type Texts = { [code: string]: TranslationKey };

/** What to say to each refusal of the identity service, by what was tried. */
export const identityErrorTexts = {
  login: {
    'auth/invalid-email': 'auth:validation:invalidEmail',
    'auth/user-not-found': 'auth:validation:wrongCredentials',
    'auth/wrong-password': 'auth:validation:wrongCredentials',
    // Newer projects don't tell which of the two was wrong.
    'auth/invalid-credential': 'auth:validation:wrongCredentials',
  },
  resetPassword: {
    'auth/invalid-email': 'auth:validation:invalidEmail',
    'auth/user-not-found': 'auth:validation:userNotFound',
  },
  signUp: {
    'auth/email-already-in-use': 'auth:validation:emailAlreadyInUse',
    'auth/weak-password': 'auth:validation:weakPassword',
  },
} satisfies Record<string, Texts>;

export const identityErrorCode = (error: unknown) => (error as { code?: string } | undefined)?.code ?? '';

export const describeIdentityError = (error: unknown, texts: Texts) =>
  t(texts[identityErrorCode(error)] ?? 'common:errors.somethingWentWrong');
