import { Redirect } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet } from 'react-native';
import { FadeIn } from 'react-native-reanimated';
import { logEvent } from '@/analytics/log-event';
import { AnimatedView, AttachmentPicker, Spinner } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { resetPredefinedMessage, selectPredefinedMessage } from '../slice';
import { ChatHeader } from './chat-header';
import { ChatInput } from './chat-input';
import { MessageList } from './message-list';
import { ChatStatus, useChat } from './use-chat';

/** A conversation with the AI botanist. */
export function Chat() {
  const { chatId, referrer } = useAppLocalSearchParams();
  const chat = useChat({ chatId });
  const [isPickerVisible, setIsPickerVisible] = useState(false);
  const isTyping = chat.status === ChatStatus.WAITING_FOR_AI_BOTANIST_RESPONSE;

  useEffect(() => logEvent('lnd_ask_botanist_chat'), []);
  useSendPreparedQuestion(referrer === 'new-question', chat);

  const togglePicker = () => {
    Keyboard.dismiss();
    setIsPickerVisible((isVisible) => !isVisible);
  };
  const send = (text: string) => {
    logEvent('btn_ask_botanist_send');
    chat.sendMessage(text);
  };

  // An address without a chat would wait for one for ever.
  if (!chatId) return <Redirect href="/ask-botanist" />;
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <ChatHeader currentChatId={chatId} referrer={referrer} />
      {chat.isLoading ? (
        <ThreadLoading />
      ) : (
        <MessageList messages={chat.messages} isTyping={isTyping} latestAnswer={chat.latestAnswer} />
      )}
      <ChatInput
        attachment={chat.attachment}
        isDisabled={isTyping || chat.isLoading}
        onSendMessage={send}
        onAddAttachmentPressed={togglePicker}
        onRemoveAttachment={chat.removeImageAttachment}
      />
      <AttachmentPicker
        closeButtonTopPadding={normalizedSizes.size3}
        isVisible={isPickerVisible}
        onClose={togglePicker}
        onImageSelect={chat.uploadImage}
      />
    </KeyboardAvoidingView>
  );
}

/** Appears late: most threads are there before anybody would notice that they were missing. */
const ThreadLoading = () => (
  <AnimatedView flex={1} center entering={FadeIn.delay(400)}>
    <Spinner color={colorTokens.primary.default} />
  </AnimatedView>
);

/** Asks what the question form has prepared: once, and never again for a page that was only reloaded. */
function useSendPreparedQuestion(
  isExpected: boolean,
  { isLoading, sendMessage }: ReturnType<typeof useChat>,
) {
  const dispatch = useAppDispatch();
  const [prepared] = useState(useAppSelector(selectPredefinedMessage));
  const isSent = useRef(false);

  useEffect(() => {
    const { title, question, image } = prepared;
    if (!isExpected || isLoading || isSent.current || title === '') return;
    isSent.current = true;
    sendMessage(`${title} ${question}`, image);
  }, [isExpected, isLoading, prepared, sendMessage]);

  useEffect(() => () => void dispatch(resetPredefinedMessage()), [dispatch]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.surface.backgroundPrimary },
});
