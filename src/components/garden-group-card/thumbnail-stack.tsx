/*
 * Draws three overlapping pictures for a group, in one of two sizes. The size picks a table of
 * slots, and each slot takes the picture at its own position in the list, or a placeholder if
 * there is none. With two pictures the third slot shows the placeholder; a fourth picture is
 * ignored.
 */
import { StyleSheet } from 'react-native';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Image } from '../image/image';
import { View } from '../view/view';

/** The frontmost first, in design units. */
const stacks = {
  large: {
    side: 97,
    slots: [
      { width: 76, height: 82, left: 0 },
      { width: 61, height: 65, left: 25 },
      { width: 44, height: 47, left: 50 },
    ],
  },
  small: {
    side: 70,
    slots: [
      { width: 54, height: 58, left: 0 },
      { width: 43, height: 46, left: 20 },
      { width: 31, height: 33, left: 40 },
    ],
  },
};

type ThumbnailStackProps = { groupId: string; images?: string[]; size: keyof typeof stacks };

/** The first three plants of a group, one behind the other. */
export function ThumbnailStack({ groupId, images = [], size }: ThumbnailStackProps) {
  // The first slot must lie in front although it is drawn first, so `zIndex` falls from 3 to 1. In
  // `large` the right edges stand at 76, 86 and 94, so each slot peeks out behind the one before
  // it.
  const { side, slots } = stacks[size];
  return (
    <View width={normalize(side)} height={normalize(side)} centerY>
      {slots.map(({ width, height, left }, slot) => (
        <View
          key={left}
          zIndex={slots.length - slot}
          width={normalize(width)}
          height={normalize(height, 'height')}
          radius={normalizedSizes.size2_5}
          color={colorTokens.tertiary.light}
          style={[styles.slot, { left: normalize(left) }]}
        >
          <Image
            source={images[slot] || imageAssets.emptyGroupThumbnail}
            // A list uses its image views again, and they would flash the other group's plant.
            recyclingKey={`${groupId}-image-${slot}`}
            contentFit="cover"
            style={styles.image}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * Absolute slots can overlap. They have no `top`, so their height in the box follows the parent's
 * alignment.
 */
const styles = StyleSheet.create({
  slot: {
    position: 'absolute',
    shadowColor: colorTokens.base.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.15,
    shadowRadius: 2,
    elevation: 1,
  },
  image: { flex: 1, borderRadius: normalizedSizes.size2_5 },
});
