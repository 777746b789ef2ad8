import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { Text } from '../text/text';

/** What the rows of a form have in common: a label column and a hairline below. */
export const formRow = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalizedSizesWidth.size5,
    paddingHorizontal: normalizedSizesWidth.size5,
    borderBottomWidth: 0.5,
    borderColor: colorTokens.borders.default,
  },
  padded: { paddingVertical: normalizedSizes.size6 },
});

type RowLabelProps = { color?: string; style?: StyleProp<TextStyle>; children: string };

export const RowLabel = ({ color, style, children }: RowLabelProps) => (
  <Text
    variant="body3"
    weight="semibold"
    color={color}
    style={[{ width: normalizedSizesWidth.size22 }, style]}
  >
    {children}
  </Text>
);
