import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { useLeaveAfterWait } from '@/core/leave-page';
import { type TranslationKey, t } from '@/core/translations';
import { describeIdentityError, identityErrorCode } from '../session/identity-errors';
import { useAuth } from '../session/use-auth';
import { isValidEmail } from './is-valid-email';

const SHORTEST_PASSWORD = 8;
const COOLDOWN_SECONDS = 30;

const toAddress = (typed: string) => typed.trim().toLowerCase();

type Step = 'signIn' | 'forgotPassword' | 'forgotPasswordEmailSent';

const signInErrors: Record<string, TranslationKey> = {
  'auth/user-not-found': 'auth:authenticationFlow.errors.noExistingUser',
  'auth/wrong-password': 'auth:authenticationFlow.errors.passwordIncorrect',
  'auth/invalid-credential': 'auth:validation.wrongCredentials',
};
const resetErrors: Record<string, TranslationKey> = {
  'auth/user-not-found': 'auth:authenticationFlow.errors.accountNotFound',
};

/** What the sign-in window knows and does, as the properties of its steps. */
export function useAuthenticationFlow(onClose: () => void) {
  const { loginWithEmail, resetPassword } = useAuth();
  const leaveAfterWait = useLeaveAfterWait();
  const [stepStack, setStepStack] = useState<Step[]>(['signIn']);
  const [typedEmail, setTypedEmail] = useState('');
  const [password, setPassword] = useState('');
  const [emailError, setEmailError] = useState<string>();
  const [passwordError, setPasswordError] = useState<string>();
  const [resetError, setResetError] = useState<string>();
  const [isSigningIn, setIsSigningIn] = useState(false);
  const [isSendingReset, setIsSendingReset] = useState(false);
  /** As it was typed when the mail was asked for: it may have been changed before the answer came. */
  const [sentTo, setSentTo] = useState('');
  const [cooldownSeconds, setCooldownSeconds] = useCountdown();

  const email = toAddress(typedEmail);
  const hasValidEmail = isValidEmail(email);
  const hasPassword = password.length >= SHORTEST_PASSWORD;

  /** Only from the step that leads there: the user may have gone elsewhere while a request ran. */
  const goOn = (from: Step, to: Step) =>
    setStepStack((steps) => (steps.at(-1) === from ? [...steps, to] : steps));
  const goBack = () => {
    if (stepStack.length === 1) onClose();
    else setStepStack(stepStack.slice(0, -1));
  };

  const changeEmail = (text: string) => {
    setTypedEmail(text);
    setEmailError(undefined);
    setResetError(undefined);
  };
  const changePassword = (text: string) => {
    setPassword(text);
    setPasswordError(undefined);
  };

  const signIn = async () => {
    if (!hasValidEmail) return setEmailError(t('auth:validation.emailInvalid'));
    if (!hasPassword) return setPasswordError(t('auth:validation.weakPassword'));

    setIsSigningIn(true);
    try {
      const isSignedIn = await loginWithEmail({ email, password, suppressErrorToast: true });
      if (isSignedIn) {
        onClose();
        leaveAfterWait(() => router.dismissTo('/(tabs)/home'));
      } else {
        setPasswordError(t('auth:authenticationFlow.errors.passwordIncorrect'));
      }
    } catch (error) {
      const setError = identityErrorCode(error) === 'auth/user-not-found' ? setEmailError : setPasswordError;
      setError(describeIdentityError(error, signInErrors));
    }
    setIsSigningIn(false);
  };

  const askForNewPassword = () => {
    setTypedEmail(hasValidEmail ? email : '');
    setEmailError(undefined);
    setPasswordError(undefined);
    goOn('signIn', 'forgotPassword');
  };

  const sendReset = async () => {
    if (!hasValidEmail) return setResetError(t('auth:validation.emailInvalid'));

    setIsSendingReset(true);
    try {
      if (await resetPassword(email, { suppressErrorToast: true })) {
        setResetError(undefined);
        setSentTo(typedEmail);
        goOn('forgotPassword', 'forgotPasswordEmailSent');
      }
    } catch (error) {
      setResetError(describeIdentityError(error, resetErrors));
    }
    setIsSendingReset(false);
  };

  const sendResetAgain = async () => {
    setIsSendingReset(true);
    if (await resetPassword(toAddress(sentTo))) setCooldownSeconds(COOLDOWN_SECONDS);
    setIsSendingReset(false);
  };

  return {
    stepStack,
    goBack,
    signIn: {
      email: typedEmail,
      password,
      emailError,
      passwordError,
      ctaDisabled: !hasValidEmail || !hasPassword,
      ctaLoading: isSigningIn,
      onEmailChange: changeEmail,
      onPasswordChange: changePassword,
      onForgotPassword: askForNewPassword,
      onCtaPress: signIn,
    },
    forgotPassword: {
      email: typedEmail,
      emailError: resetError,
      ctaDisabled: !hasValidEmail,
      ctaLoading: isSendingReset,
      onEmailChange: changeEmail,
      onCtaPress: sendReset,
    },
    emailSent: {
      email: sentTo,
      sendAgainLoading: isSendingReset,
      cooldownSeconds,
      onSendAgain: sendResetAgain,
      onChangeEmail: () => {
        setResetError(undefined);
        goBack();
      },
    },
  };
}

function useCountdown() {
  const [seconds, setSeconds] = useState(0);
  const isRunning = seconds > 0;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setSeconds((left) => left - 1), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return [seconds, setSeconds] as const;
}
