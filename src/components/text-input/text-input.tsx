import type { Ref } from 'react';
import {
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { WarningIcon } from '@/design-system/icons/warning-icon';
import { colorTokens, fontFace, fonts, normalizedSizes } from '@/design-system/tokens';
import { isAndroid } from '@/platform/os';
import { SheetTextInput } from '../sheet/sheet-text-input';
import { Text } from '../text/text';
import { View } from '../view/view';
import { ErrorTooltip } from './error-tooltip';

export type TextInputProps = Omit<NativeTextInputProps, 'style'> & {
  ref?: Ref<NativeTextInput>;
  /** Marks the field; a text also shows above it. */
  error?: string | boolean | null;
  /** For a field in a sheet, which then makes room for the keyboard. */
  isBottomSheetInput?: boolean;
  /** A fixed text before what is typed. */
  addonText?: string;
  /** An error colours the typed text, not the box. */
  noBorder?: boolean;
  style?: StyleProp<ViewStyle>;
};

const { foreground, warning, primary, base } = colorTokens;

export function TextInput({
  ref,
  error,
  isBottomSheetInput = false,
  addonText,
  noBorder = false,
  style,
  ...input
}: TextInputProps) {
  const hasError = !!error;
  const Input = isBottomSheetInput ? (SheetTextInput as unknown as typeof NativeTextInput) : NativeTextInput;
  const addonColor = hasError ? warning.default : foreground.lowEmphasis;
  return (
    <View row centerX flex={1} style={[styles.box, style, hasError && !noBorder && styles.boxWithError]}>
      {!!addonText && (
        <>
          <Text variant="footnote" color={addonColor}>
            {addonText}
          </Text>
          <View color={addonColor} style={styles.separator} />
        </>
      )}
      <Input
        ref={ref}
        allowFontScaling={false}
        aria-label={input.placeholder}
        selectionColor={hasError ? warning.default : primary.default}
        placeholderTextColor={foreground.lowEmphasis}
        {...input}
        style={[
          styles.input,
          { color: hasError && noBorder ? warning.default : base.black },
          input.multiline && styles.multiline,
          hasError && styles.besideWarning,
        ]}
      />
      {hasError && error !== true && <ErrorTooltip message={error} />}
      {hasError && (
        <View centerY style={styles.warning}>
          <WarningIcon color={warning.default} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: normalizedSizes.size3,
    paddingVertical: isAndroid ? 0 : normalizedSizes.size3,
    borderRadius: normalizedSizes.size3,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: colorTokens.componentColors.formElements.search.inputBg,
  },
  boxWithError: { borderColor: warning.default, backgroundColor: warning.soft },
  separator: { width: 1, alignSelf: 'stretch', marginHorizontal: normalizedSizes.size2 },
  input: {
    flex: 1,
    minWidth: 0,
    // An Android field brings paddings of its own.
    padding: 0,
    // The caret shows where the focus is; a browser would frame the inner field.
    outlineStyle: 'solid',
    outlineWidth: 0,
    minHeight: isAndroid ? normalizedSizes.size11 : undefined,
    ...fontFace(),
    fontSize: fonts.body3.fontSize,
  },
  multiline: { alignSelf: 'stretch', textAlignVertical: 'top' },
  besideWarning: { paddingRight: normalizedSizes.size7 },
  warning: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: normalizedSizes.size3,
    pointerEvents: 'none',
  },
});
