import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Spinner } from '../spinner/spinner';
import { Text } from '../text/text';
import { View } from '../view/view';

export type ActionOption = {
  title: string;
  icon?: ReactNode;
  onPress: () => void;
  /** Of the label and the spinner. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** Shows a spinner in place of the icon; the row still takes presses. */
  loading?: boolean;
};

/** One action of an option sheet. */
export function OptionButton({
  title,
  icon,
  onPress,
  color = colorTokens.foreground.highEmphasis,
  style,
  disabled = false,
  loading = false,
}: ActionOption) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={loading}
      disabled={disabled}
      style={[styles.row, style]}
      onPress={onPress}
    >
      <View row center space={normalizedSizes.size2} style={disabled && styles.disabled}>
        {loading ? <Spinner size="small" color={color} /> : icon}
        <Text variant="body3" weight="semibold" color={color}>
          {title}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingVertical: normalizedSizes.size4,
    paddingHorizontal: normalizedSizes.size5,
    borderBottomWidth: 1,
    borderColor: colorTokens.borders.default,
  },
  disabled: { opacity: 0.2 },
});
