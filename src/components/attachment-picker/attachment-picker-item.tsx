/*
 * Renders one pressable row, an icon followed by a title. The `ref` reaches the touchable itself,
 * which lets a parent move the focus to the row.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, TouchableOpacity, type View } from 'react-native';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { Text } from '../text/text';

/**
 * `Icon` is a finished element and not a component, so it is placed as it is and brings its own
 * size and colour.
 */
type AttachmentPickerItemProps = { ref?: Ref<View>; Icon: ReactNode; title: string; onPress: () => void };

/** One source of photos. */
export function AttachmentPickerItem({ ref, Icon, title, onPress }: AttachmentPickerItemProps) {
  return (
    <TouchableOpacity ref={ref} accessibilityRole="button" style={styles.row} onPress={onPress}>
      {Icon}
      <Text variant="body3" weight="medium">
        {title}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalizedSizesWidth.size3_5,
    marginHorizontal: normalizedSizesWidth.size8,
    marginVertical: normalizedSizes.size3,
  },
});
