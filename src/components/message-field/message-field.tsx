import type { ReactNode } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { t } from '@/core/translations';
import { colorTokens, fontFace, fonts, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { View } from '../view/view';

const { chat } = colorTokens.componentColors.formElements;

type MessageFieldProps = Pick<TextInputProps, 'value' | 'maxLength' | 'onChangeText' | 'onFocus'> & {
  /** What goes with the text, above it. */
  children?: ReactNode;
};

/** The box of a composer. It grows with its text. */
export const MessageField = ({ children, ...input }: MessageFieldProps) => (
  <View flex={1} style={styles.frame}>
    {children}
    <TextInput
      multiline
      allowFontScaling={false}
      aria-label={t('askBotanist:chat:placeholder')}
      placeholder={t('askBotanist:chat:placeholder')}
      placeholderTextColor={chat.fgDisabled}
      selectionColor={colorTokens.primary.default}
      style={styles.input}
      {...input}
    />
  </View>
);

const styles = StyleSheet.create({
  frame: {
    borderWidth: 1,
    borderColor: chat.border,
    borderRadius: normalizedSizes.size5,
    backgroundColor: chat.inputBg,
  },
  input: {
    minHeight: normalizedSizes.size10 - 2,
    maxHeight: normalizedSizes.size32,
    paddingHorizontal: normalizedSizesWidth.size4,
    paddingVertical: normalizedSizes.size2,
    ...fontFace(),
    fontSize: fonts.callout.fontSize,
    color: chat.fg1,
  },
});
