/*
 * Lays out the first step of the sign-in window: heading, address, password, the link for a
 * forgotten password, the button and a footer held at the bottom. Texts, errors and the state of
 * the button come from the owner, and each change or press is passed back to it. The form itself
 * handles only the way between the fields and the haptics. The keyboard can take the user through
 * it all: "next" leads from the address to the password, "go" signs in.
 */
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { Button, View } from '@/components';
import { t } from '@/core/translations';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { playHaptic } from '@/platform/haptics';
import { Agreement } from '../agreement';
import { AuthInput } from './auth-input';
import { StepHeader } from './step-header';
import { UnderlinedLink } from './underlined-link';

type SignInFormProps = {
  email: string;
  password: string;
  emailError?: string;
  passwordError?: string;
  /**
   * Kept apart from ctaLoading: this one says that the input does not allow an attempt, the other
   * that an attempt is running.
   */
  ctaDisabled: boolean;
  ctaLoading?: boolean;
  onEmailChange: (email: string) => void;
  onPasswordChange: (password: string) => void;
  onForgotPassword: () => void;
  onCtaPress: () => void;
  onNoAccountPress: () => void;
};

/**
 * The column already puts size4 between its children, so the padding above the forgotten-password
 * link adds only what is missing to a scaled 24.
 */
export function SignInForm({
  email,
  password,
  emailError,
  passwordError,
  ctaDisabled,
  ctaLoading = false,
  onEmailChange,
  onPasswordChange,
  onForgotPassword,
  onCtaPress,
  onNoAccountPress,
}: SignInFormProps) {
  // Filled through the handle that AuthInput gives out, so the address field can pass the focus
  // on. With submitBehavior "submit" the address field does not blur by itself first, which keeps
  // the keyboard up during the move.
  const passwordField = useRef<TextInput>(null);
  return (
    <>
      <StepHeader
        title={t('auth:authenticationFlow.signIn.title')}
        subtitle={t('auth:authenticationFlow.signIn.subtitle')}
      />
      <View space={normalizedSizes.size4} px={normalizedSizesWidth.size5}>
        <AuthInput
          variant="email"
          placeholder={t('auth:authenticationFlow.signIn.emailPlaceholder')}
          value={email}
          error={emailError}
          onChangeText={onEmailChange}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <AuthInput
          ref={passwordField}
          variant="password"
          placeholder={t('auth:authenticationFlow.signIn.passwordPlaceholder')}
          value={password}
          error={passwordError}
          onChangeText={onPasswordChange}
          returnKeyType="go"
          onSubmitEditing={() => {
            // The "go" key does not pass through the Button, so its disabled and loading states
            // have to be checked here too. Otherwise the key could send a half-filled form or a
            // second request.
            if (!ctaDisabled && !ctaLoading) onCtaPress();
          }}
        />
        <View pt={normalize(24, 'height') - normalizedSizes.size4}>
          <UnderlinedLink
            text={t('auth:authenticationFlow.signIn.forgotPassword')}
            onPress={onForgotPassword}
          />
        </View>
      </View>
      <View pt={normalizedSizes.size5} px={normalizedSizesWidth.size5}>
        <Button
          title={t('auth:authenticationFlow.signIn.ctaButton')}
          disabled={ctaDisabled}
          loading={ctaLoading}
          onPress={() => {
            // Sits here and not in onCtaPress, so signing in by the keyboard gives no such tap.
            playHaptic('medium');
            onCtaPress();
          }}
        />
      </View>
      <View px={normalizedSizesWidth.size4} style={{ flexGrow: 1, justifyContent: 'flex-end' }}>
        <SignInFooter onNoAccountPress={onNoAccountPress} />
      </View>
    </>
  );
}

/**
 * The space above comes from the parent, which grows and pushes its content to the end; the footer
 * itself only centres the link and the agreement.
 */
function SignInFooter({ onNoAccountPress }: { onNoAccountPress: () => void }) {
  return (
    <View centerX space={normalizedSizes.size10} pt={normalizedSizes.size3}>
      <UnderlinedLink
        text={t('auth:authenticationFlow.noWebAccount')}
        hitSlop={normalizedSizes.size3}
        onPress={() => {
          // UnderlinedLink gives no haptic of its own, so it is played before the owner closes the
          // window.
          playHaptic('light');
          onNoAccountPress();
        }}
      />
      <View px={normalizedSizes.size15}>
        <Agreement />
      </View>
    </View>
  );
}
