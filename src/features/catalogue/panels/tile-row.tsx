/*
 * Sets an optional heading above a horizontal scroller. It doesn't check for missing tiles: the
 * panels that use it return null for an empty list first.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Text, View } from '@/components';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';

/** Tiles that scroll sideways, from one edge of the screen to the other. */
export function TileRow({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View space={normalizedSizes.size2}>
      {title && (
        <Text role="heading" variant="body3" weight="semibold" style={styles.title}>
          {title}
        </Text>
      )}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {children}
      </ScrollView>
    </View>
  );
}

/**
 * The side padding is on the scrolled content and not on the scroller, so the first tile starts in
 * from the edge, yet tiles aren't clipped there while scrolling.
 */
const styles = StyleSheet.create({
  title: { marginLeft: normalizedSizes.size5 },
  tiles: { gap: normalizedSizesWidth.size2, paddingHorizontal: normalizedSizes.size5 },
});
