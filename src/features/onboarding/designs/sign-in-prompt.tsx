import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text, View } from '@/components';
import { t } from '@/core/translations';
import type { TextVariant } from '@/design-system/tokens';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { AuthenticationFlow } from '@/features/account/web-account/authentication-flow';
import { playHaptic } from '@/platform/haptics';
import { useSigningIn } from '../use-signing-in';

type SignInPromptProps = {
  /** Each design has its own wording. */
  texts: 'onboarding:getStartedV3' | 'onboarding:getStarted.v4' | 'onboarding:getStartedV5';
  variant?: TextVariant;
  hasHaptic?: boolean;
};

/** The way in for those who made an account on the web: opens the sign-in window. */
export function SignInPrompt({ texts, variant = 'callout', hasHaptic = true }: SignInPromptProps) {
  const [isOpen, setIsOpen] = useState(false);
  useSigningIn(isOpen);

  const open = () => {
    if (hasHaptic) playHaptic('light');
    setIsOpen(true);
  };

  return (
    <View row center space={normalizedSizes.size1} style={styles.row}>
      <Text variant={variant}>{t(`${texts}.alreadyRegistered`)}</Text>
      <TouchableOpacity accessibilityRole="link" hitSlop={normalizedSizes.size3} onPress={open}>
        <Text variant={variant} weight="semibold" color={colorTokens.primary.default}>
          {t(`${texts}.signIn`)}
        </Text>
      </TouchableOpacity>
      <AuthenticationFlow visible={isOpen} onClose={() => setIsOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexWrap: 'wrap' } });
