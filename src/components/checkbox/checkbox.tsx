import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { CheckIcon } from '@/design-system/icons/check-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

type CheckboxProps = {
  'aria-label'?: string;
  /** How the box starts; from then on only presses change it. */
  checked?: boolean;
  onChange: (isChecked: boolean) => void;
  hasError?: boolean;
};

export function Checkbox({
  'aria-label': label,
  checked = false,
  onChange,
  hasError = false,
}: CheckboxProps) {
  const [isChecked, setIsChecked] = useState(checked);
  const toggle = () => {
    setIsChecked(!isChecked);
    onChange(!isChecked);
  };
  return (
    <Pressable
      role="checkbox"
      aria-label={label}
      aria-checked={isChecked}
      hitSlop={normalizedSizes.size3}
      onPress={toggle}
      style={[styles.container, isChecked ? styles.checked : styles.unchecked, hasError && styles.error]}
    >
      {isChecked && <CheckIcon />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: {
    width: normalizedSizes.size6,
    height: normalizedSizes.size6,
    borderRadius: normalize(7),
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: { backgroundColor: colorTokens.primary.default, borderColor: 'transparent' },
  unchecked: { borderColor: colorTokens.componentColors.buttons.primaryButton.borderDisabled },
  error: { backgroundColor: colorTokens.warning.soft, borderColor: colorTokens.warning.default },
});
