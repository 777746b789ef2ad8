/*
 * Tells the user that the recovery mail is on its way and to which address, and offers to send it
 * again or to change the address. It keeps no state and runs no timer: the owner passes the
 * remaining seconds anew for each tick, and the presses go back to it.
 */
import { Button, Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';

type ForgotPasswordEmailSentProps = {
  /**
   * Shown as given, so the owner must pass the address the mail went to, not one typed since.
   */
  email: string;
  sendAgainLoading?: boolean;
  /** How long until another mail may be sent. */
  cooldownSeconds: number;
  onChangeEmail: () => void;
  onSendAgain?: () => void;
};

export function ForgotPasswordEmailSent({
  email,
  sendAgainLoading = false,
  cooldownSeconds,
  onChangeEmail,
  onSendAgain,
}: ForgotPasswordEmailSentProps) {
  // Decides the title and the disabled state together, so the button can be pressed exactly when
  // it stops showing a time. Zero already counts as over.
  const isCoolingDown = cooldownSeconds > 0;
  return (
    <View flex={1} center space={normalizedSizes.size10} px={normalizedSizesWidth.size5}>
      <View centerX space={normalizedSizes.size2}>
        <Text variant="headline" weight="semibold" center>
          {t('auth:authenticationFlow.emailSent.title')}
        </Text>
        <Text variant="footnote" center color={colorTokens.foreground.mediumEmphasis}>
          {t('auth:authenticationFlow.emailSent.subtitle')}
        </Text>
        <Text weight="semibold" center>
          {email}
        </Text>
      </View>
      <View space={normalizedSizes.size2} style={{ alignSelf: 'stretch' }}>
        <Button
          title={
            isCoolingDown
              ? t('auth:authenticationFlow.emailSent.resendIn', { time: toCountdown(cooldownSeconds) })
              : t('auth:authenticationFlow.emailSent.sendAgain')
          }
          disabled={isCoolingDown}
          loading={sendAgainLoading}
          onPress={onSendAgain}
        />
        <Button
          variant="secondaryButton"
          title={t('auth:authenticationFlow.emailSent.changeEmail')}
          onPress={onChangeEmail}
        />
      </View>
    </View>
  );
}

/**
 * Expects whole seconds, not negative. 65 gives 1:05 and 4 gives 0:04; without the padding the
 * latter would read 0:4.
 */
const toCountdown = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
