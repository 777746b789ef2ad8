import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics/log-event';
import { AttachmentBox, AttachmentInput, MessageField, SendButton, useKeyboard, View } from '@/components';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { playHaptic } from '@/platform/haptics';

/** A shorter text is no question. */
const MIN_LENGTH = 3;
const MAX_LENGTH = 300;

type ChatInputProps = {
  /** The photo that goes with the next message. */
  attachment: { uri: string; isUploading: boolean } | null;
  /** Whether sending has to wait; typing never has. */
  isDisabled: boolean;
  onSendMessage: (text: string) => void;
  onAddAttachmentPressed: () => void;
  onRemoveAttachment: () => void;
};

/** Where a message is put together. */
export function ChatInput({
  attachment,
  isDisabled,
  onSendMessage,
  onAddAttachmentPressed,
  onRemoveAttachment,
}: ChatInputProps) {
  const [text, setText] = useState('');
  const { isKeyboardVisible } = useKeyboard();
  const { bottom } = useSafeAreaInsets();

  const send = () => {
    onSendMessage(text);
    setText('');
    playHaptic('light');
    Keyboard.dismiss();
  };

  return (
    <View
      row
      space={normalizedSizesWidth.size2}
      px={normalizedSizesWidth.size4}
      pt={normalizedSizes.size2}
      style={{
        alignItems: 'flex-end',
        paddingBottom: isKeyboardVisible ? normalizedSizes.size2 : Math.max(bottom, normalizedSizes.size2),
      }}
    >
      <AttachmentInput disabled={attachment !== null} onAddAttachment={onAddAttachmentPressed} />
      <MessageField
        maxLength={MAX_LENGTH}
        value={text}
        onChangeText={setText}
        onFocus={() => logEvent('btn_ask_botanist_type')}
      >
        {attachment && (
          <AttachmentBox
            url={attachment.uri}
            uploading={attachment.isUploading}
            style={styles.photo}
            onRemoveAttachment={onRemoveAttachment}
          />
        )}
      </MessageField>
      <SendButton disabled={isDisabled || text.length < MIN_LENGTH} onPress={send} />
    </View>
  );
}

const styles = StyleSheet.create({ photo: { margin: normalizedSizes.size2, marginBottom: 0 } });
