/*
 * Draws one plant as a tile, picture above name, and opens its page on a press. The outer measures
 * stand apart in cardBox, which the grid's placeholders use as well; a change there moves both.
 */
import { router } from 'expo-router';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Picture, Text } from '@/components';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { playHaptic } from '@/platform/haptics';
import type { HomeHarvestPlant } from './schemas';

/** A plant of the grid, as wide as its column lets it be. */
export function HarvestPlantCard({ plant: { id, name, thumbnail } }: { plant: HomeHarvestPlant }) {
  // Only the id travels in the route. The haptic is not awaited, so the page opens without delay.
  const open = () => {
    void playHaptic('medium');
    router.push({ pathname: '/harvest-detail', params: { id } });
  };
  // The height follows from the width: a card 160 wide is 120 high. A name is therefore cut after
  // two lines, as a longer one would not fit. A plant may lack a thumbnail, and Picture then gets
  // undefined.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.75}
      style={[cardBox, styles.card]}
      onPress={open}
    >
      <Picture address={thumbnail?.url} contentFit="contain" style={styles.picture} />
      <Text variant="body3" weight="bold" center numberOfLines={2}>
        {name}
      </Text>
    </TouchableOpacity>
  );
}

/** The room that a card takes, there or still to come. */
export const { cardBox } = StyleSheet.create({
  cardBox: {
    aspectRatio: 4 / 3,
    marginHorizontal: normalizedSizesWidth.size1,
    marginBottom: normalizedSizes.size2,
    borderRadius: normalizedSizes.size4,
  },
});

/**
 * Holds what a placeholder must not have, such as the ground colour and the inner spacing.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalizedSizes.size2,
    paddingHorizontal: normalizedSizes.size2,
    backgroundColor: colorTokens.surface.backgroundSecondary,
  },
  picture: { width: '36%', aspectRatio: 1, borderRadius: normalizedSizes.size3 },
});
