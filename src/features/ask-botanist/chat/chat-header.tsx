import { router } from 'expo-router';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { Header, Image, Spinner, Text, View } from '@/components';
import { leavePage } from '@/core/leave-page';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { ChevronLeft } from '@/design-system/icons/chevron-left';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { ShareIcon } from '../icons';
import { useExportChat } from './export/use-export-chat';

type ChatHeaderProps = { currentChatId: string; referrer?: string };

export function ChatHeader({ currentChatId, referrer }: ChatHeaderProps) {
  const goBack = () => {
    logEvent('btn_ask_botanist_back');
    if (referrer === 'new-question') router.dismissTo('/ask-botanist');
    else leavePage();
  };
  return (
    <Header
      withBottomBorder
      LeftComponent={
        <View row centerX space={normalizedSizesWidth.size2}>
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={t('common:back')}
            hitSlop={20}
            onPress={goBack}
          >
            <ChevronLeft />
          </TouchableOpacity>
          <Image source={imageAssets.aiBotanistAvatar} style={styles.avatar} />
          <Text variant="callout" weight="semibold">
            {t('askBotanist:aiChatHeaderTitle')}
          </Text>
        </View>
      }
      RightComponent={<ShareButton chatId={currentChatId} />}
    />
  );
}

function ShareButton({ chatId }: { chatId: string }) {
  const { handleExportChat, isLoading } = useExportChat({ chatId });
  const share = () => {
    logEvent('btn_ask_botanist_share');
    handleExportChat();
  };
  if (isLoading) return <Spinner color={colorTokens.primary.default} />;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={t('askBotanist:chatExport')}
      hitSlop={20}
      onPress={share}
    >
      <ShareIcon />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  avatar: { width: normalizedSizes.size6, height: normalizedSizes.size6 },
});
