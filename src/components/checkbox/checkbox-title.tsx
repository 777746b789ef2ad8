import { StyleSheet } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text, type TextProps } from '../text/text';
import { View } from '../view/view';
import { Checkbox } from './checkbox';

type CheckboxTitleProps = { label: string; onChange: (isChecked: boolean) => void; textProps?: TextProps };

/** A list row with a checkbox before its label. */
export function CheckboxTitle({ label, onChange, textProps }: CheckboxTitleProps) {
  return (
    <View row centerX style={styles.container}>
      <Checkbox aria-label={label} onChange={onChange} />
      <Text weight="bold" style={styles.label} {...textProps}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    gap: normalizedSizes.size4,
    paddingHorizontal: normalizedSizes.size5,
    paddingVertical: normalizedSizes.size4,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.componentColors.borders.primaryBorder.bottomBorder,
  },
  label: { flexShrink: 1 },
});
