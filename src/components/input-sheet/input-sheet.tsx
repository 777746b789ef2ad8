import { type RefObject, useRef } from 'react';
import { StyleSheet, type TextInput as TextField } from 'react-native';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { Button } from '../button/button';
import { Sheet, type SheetHandle } from '../sheet/sheet';
import { Text } from '../text/text';
import { TextInput, type TextInputProps } from '../text-input/text-input';
import { View } from '../view/view';
import { useKeyboardHeight } from './use-keyboard';

type InputSheetProps = Pick<
  TextInputProps,
  'placeholder' | 'value' | 'onChangeText' | 'error' | 'addonText' | 'maxLength'
> & {
  sheetRef: RefObject<SheetHandle | null>;
  title?: string;
  isValid?: boolean;
  isLoading?: boolean;
  submitButtonTitle?: string;
  /** Also called by the return key, whatever `isValid` and `error` say. */
  onSubmit?: () => void;
  /** Called when the sheet is closed with its button or through `sheetRef`. */
  onDismiss?: () => void;
};

/** Asks for one line of text. */
export function InputSheet({
  sheetRef,
  title,
  error,
  maxLength = 20,
  isValid = true,
  isLoading = false,
  submitButtonTitle = t('common:continue'),
  onSubmit,
  onDismiss,
  ...input
}: InputSheetProps) {
  const field = useRef<TextField>(null);
  const keyboardHeight = useKeyboardHeight();

  const hasMessage = !!error && error !== true;

  const handleSheetChange = (position: number) => {
    if (position !== -1) field.current?.focus();
  };

  return (
    <Sheet
      ref={sheetRef}
      isModal
      showHandle={false}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      android_keyboardInputMode="adjustResize"
      style={styles.sheet}
      onChange={handleSheetChange}
      onClosePress={onDismiss}
    >
      <View pb={keyboardHeight}>
        <Text weight="bold" style={styles.title}>
          {title}
        </Text>
        <View row style={[styles.field, hasMessage && styles.fieldWithMessage]}>
          <TextInput
            ref={field}
            aria-label={title}
            {...input}
            error={error}
            maxLength={maxLength}
            returnKeyType="done"
            enablesReturnKeyAutomatically
            autoCapitalize="words"
            isBottomSheetInput
            onSubmitEditing={onSubmit}
          />
        </View>
        <Button title={submitButtonTitle} loading={isLoading} disabled={!isValid} onPress={onSubmit} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: normalizedSizes.size4, paddingHorizontal: normalizedSizes.size4 },
  // Leaves room for the sheet's own close button.
  title: { marginBottom: normalizedSizes.size3, marginRight: normalizedSizes.size12 },
  field: { marginBottom: normalizedSizes.size4 },
  // The message floats above the field, where it would lie under the close button.
  fieldWithMessage: { marginTop: normalizedSizes.size10 },
});
