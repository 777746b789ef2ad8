/*
 * Holds the place of a group's plant grid while the plants load: a fixed set of bordered tiles,
 * each with a placeholder for the options button at the top and one for the name at the bottom.
 */
import { StyleSheet } from 'react-native';
import { Skeleton, View } from '@/components';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

/**
 * The strings serve only as React keys; their number decides how many tiles are drawn.
 */
const TILES = ['1', '2', '3', '4', '5', '6'];

export const GardenGroupDetailSkeleton = () => (
  <View row p={normalizedSizes.size5} space={normalizedSizes.size3} style={styles.tiles}>
    {TILES.map((tile) => (
      <View key={tile} p={normalizedSizes.size3} radius={normalizedSizes.size3} style={styles.tile}>
        <Skeleton
          width={normalizedSizes.size9}
          height={normalizedSizes.size7}
          radius={normalizedSizes.size8}
          style={styles.options}
        />
        <Skeleton
          width={normalizedSizes.size20}
          height={normalizedSizes.size5}
          radius={normalizedSizes.size6}
        />
      </View>
    ))}
  </View>
);

/**
 * Wrapping turns the one row into as many as the tiles' fixed width requires, and space-between
 * pushes a tile's two placeholders to its top and bottom edges.
 */
const styles = StyleSheet.create({
  tiles: { flexWrap: 'wrap' },
  tile: {
    width: normalize(170),
    height: normalize(216, 'height'),
    justifyContent: 'space-between',
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
  },
  options: { alignSelf: 'flex-end' },
});
