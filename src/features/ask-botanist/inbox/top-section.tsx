/*
 * Draws the banner above the inbox and begins a new chat from its button. A press makes the id of
 * the chat, puts an empty thread into the query cache and then opens the next page with that id in
 * its parameters. The store is reached directly rather than through hooks, because the press is
 * handled outside the component.
 */
import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { Button, Text, View } from '@/components';
import { generateUniqueIdFromDate } from '@/components/image-upload/image-path';
import { dispatch, getState } from '@/core/app-store';
import { t } from '@/core/translations';
import { AppIcon } from '@/design-system/icons/app-icon';
import { SpeechBubbleIcon } from '@/design-system/icons/speech-bubble-icon';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { auth } from '@/platform/identity';
import { placeOfChat, threadPath } from '../chat-records';
import { askBotanistAPI } from '../endpoints';

/** Invites to a new chat. */
export function TopSection() {
  return (
    <View flex={1} centerX px={normalizedSizesWidth.size5} pb={normalizedSizes.size5} style={styles.section}>
      <View
        center
        width={normalize(116)}
        height={normalize(116)}
        radius={normalize(27)}
        color={colorTokens.primary.default}
      >
        <SpeechBubbleIcon width={normalize(75)} height={normalize(75)} />
      </View>
      <View centerX space={normalizedSizes.size1}>
        <View row center space={normalizedSizesWidth.size1}>
          <AppIcon width={18} height={18} />
          <Text variant="callout" weight="semibold">
            {t('common:appName')}
          </Text>
        </View>
        <Text variant="headline" weight="bold" center>
          {t('askBotanist:askBotanist')}
        </Text>
        <Text variant="footnote" center color={colorTokens.foreground.mediumEmphasis}>
          {t('askBotanist:bannerTitle')}
        </Text>
      </View>
      <Button title={t('common:continue')} style={styles.button} onPress={startChat} />
    </View>
  );
}

/**
 * The order matters: the thread is put into the cache before the page that may ask for it is
 * opened. When no place comes back for the chat, that step is left out and the page opens all the
 * same.
 */
function startChat() {
  logEvent('btn_ask_botanist_continue');
  const { isAIBotanistQuestionFormActive } = getState().remoteConfig.values;
  // The same id names the cached thread and goes along to the next page, so both speak of one
  // chat.
  const chatId = generateUniqueIdFromDate();
  const place = placeOfChat(chatId, auth.currentUser?.uid);
  // Nothing can be stored yet, so the page greets without asking the database first.
  if (place) dispatch(askBotanistAPI.util.upsertQueryData('getThread', threadPath(place), []));
  // The remote setting chooses between the question form first and the chat at once; either page
  // gets the id in the same way.
  router.push({
    pathname: isAIBotanistQuestionFormActive ? '/new-question' : '/chat',
    params: { chatId },
  });
}

const styles = StyleSheet.create({
  section: { justifyContent: 'flex-end', gap: normalizedSizes.size4 },
  button: { alignSelf: 'stretch' },
});
