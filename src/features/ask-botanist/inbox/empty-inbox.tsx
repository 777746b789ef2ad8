/*
 * Tells a user whose chats have been read and number none that the inbox is empty, with an icon
 * above two centred, translated lines.
 */
import { Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { ChatBubblePlusIcon } from '../icons';

export function EmptyInbox() {
  return (
    <View flex={1} center px={normalizedSizesWidth.size10} space={normalizedSizes.size1}>
      <ChatBubblePlusIcon />
      <Text variant="body3" weight="bold">
        {t('askBotanist:inbox:empty:title')}
      </Text>
      <Text variant="footnote" center color={colorTokens.foreground.mediumEmphasis}>
        {t('askBotanist:inbox:empty:subtitle')}
      </Text>
    </View>
  );
}
