import { Text, TextButton, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens } from '@/design-system/tokens';

/** The way to the login screen for people who already have an account. */
export function AlreadyHaveAccount({ login, onPress }: { login: string; onPress: () => void }) {
  return (
    <View row center>
      <Text variant="footnote2" color={colorTokens.foreground.mediumEmphasis}>
        {t('auth:alreadyHaveAccount')}
      </Text>
      <TextButton text={login} textProps={{ variant: 'footnote' }} onPress={onPress} />
    </View>
  );
}
