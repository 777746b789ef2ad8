import { StyleSheet } from 'react-native';
import { ChevronRight } from '@/design-system/icons/chevron-right';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { isAndroid } from '@/platform/os';
import { TextInput, type TextInputProps } from '../text-input/text-input';
import { View } from '../view/view';
import { formRow, RowLabel } from './form-row';

const { foreground, primary, warning } = colorTokens;
const TALL = normalize(150, 'height');

type FormTextInputProps = TextInputProps & { label: string; error?: string | null; noChevron?: boolean };

/** A row to type into, on one line or several. */
export function FormTextInput({ label, noChevron = false, ...input }: FormTextInputProps) {
  const { error, multiline } = input;
  return (
    <View style={[formRow.frame, multiline ? styles.topAligned : formRow.padded]}>
      <RowLabel color={error ? warning.default : undefined} style={multiline && styles.besideFirstLine}>
        {label}
      </RowLabel>
      <TextInput
        noBorder
        aria-label={label}
        placeholderTextColor={foreground.lowEmphasis}
        selectionColor={primary.default}
        style={[styles.field, multiline && styles.tallField]}
        {...input}
      />
      {!noChevron && <ChevronRight color={foreground.lowEmphasis} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // A phone leaves the field out when it measures a row that is aligned by its text.
  topAligned: { alignItems: 'baseline', minHeight: TALL },
  besideFirstLine: { marginTop: isAndroid ? normalizedSizes.size2 : 0 },
  // Stands where the other rows have their values, and makes its row no higher than theirs.
  field: {
    marginVertical: -normalizedSizes.size3,
    paddingHorizontal: 0,
    backgroundColor: 'transparent',
  },
  tallField: {
    height: TALL,
    marginVertical: 0,
    paddingVertical: normalizedSizes.size4,
    alignItems: 'flex-start',
  },
});
