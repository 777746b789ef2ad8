import { StyleSheet } from 'react-native';
import { TriangleDown } from '@/design-system/icons/triangle-down';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View } from '../view/view';

/** Says above a field what is wrong with it. */
export function ErrorTooltip({ message }: { message: string }) {
  return (
    <View row centerX role="alert" aria-live="polite" style={styles.bubble}>
      <Text variant="caption" weight="medium" color={colorTokens.base.white} style={styles.message}>
        {message}
      </Text>
      <TriangleDown color={colorTokens.warning.default} style={styles.pointer} />
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    // A long message grows upwards, away from the field.
    bottom: '100%',
    right: 0,
    zIndex: 2,
    padding: normalizedSizes.size3,
    borderRadius: normalizedSizes.size3_5,
    backgroundColor: colorTokens.warning.default,
    boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)',
    pointerEvents: 'none',
  },
  message: { marginLeft: normalizedSizes.size2 },
  pointer: { position: 'absolute', bottom: -normalizedSizes.size2_5, right: normalizedSizes.size2_5 },
});
