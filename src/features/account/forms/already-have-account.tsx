import { Text, TextButton, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens } from '@/design-system/tokens';

type AlreadyHaveAccountProps = { login: string; disabled?: boolean; onPress: () => void };

/** The way to the login screen for people who already have an account. */
export function AlreadyHaveAccount({ login, disabled, onPress }: AlreadyHaveAccountProps) {
  return (
    <View row center>
      <Text variant="footnote2" color={colorTokens.foreground.mediumEmphasis}>
        {t('auth:alreadyHaveAccount')}
      </Text>
      <TextButton text={login} textProps={{ variant: 'footnote' }} disabled={disabled} onPress={onPress} />
    </View>
  );
}
