import { useState } from 'react';
import { Keyboard, StyleSheet, TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics/log-event';
import { AttachmentBox, AttachmentInput, SendButton, useKeyboard, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, fontFace, fonts, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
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
      <View flex={1} style={styles.frame}>
        {attachment && (
          <AttachmentBox
            url={attachment.uri}
            uploading={attachment.isUploading}
            style={styles.photo}
            onRemoveAttachment={onRemoveAttachment}
          />
        )}
        <TextInput
          multiline
          allowFontScaling={false}
          aria-label={t('askBotanist:chat:placeholder')}
          maxLength={MAX_LENGTH}
          placeholder={t('askBotanist:chat:placeholder')}
          placeholderTextColor={chat.fgDisabled}
          selectionColor={colorTokens.primary.default}
          value={text}
          style={styles.input}
          onChangeText={setText}
          onFocus={() => logEvent('btn_ask_botanist_type')}
        />
      </View>
      <SendButton disabled={isDisabled || text.length < MIN_LENGTH} onPress={send} />
    </View>
  );
}

const { chat } = colorTokens.componentColors.formElements;

const styles = StyleSheet.create({
  frame: {
    borderWidth: 1,
    borderColor: chat.border,
    borderRadius: normalizedSizes.size5,
    backgroundColor: chat.inputBg,
  },
  photo: { margin: normalizedSizes.size2, marginBottom: 0 },
  input: {
    minHeight: normalizedSizes.size10 - 2,
    maxHeight: normalizedSizes.size32,
    paddingHorizontal: normalizedSizesWidth.size4,
    paddingVertical: normalizedSizes.size2,
    fontFamily: fontFace(),
    fontSize: fonts.callout.fontSize,
    color: chat.fg1,
  },
});
