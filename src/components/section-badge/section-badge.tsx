import { StyleSheet, TouchableOpacity } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';

/** A shortcut to a section of a long page. */
export function SectionBadge({ text, onPress }: { text: string; onPress?: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.container} onPress={onPress}>
      <Text variant="footnote2" weight="semibold">
        {text}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  container: {
    paddingVertical: normalizedSizes.size1_5,
    paddingHorizontal: normalizedSizes.size3,
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size9,
  },
});
