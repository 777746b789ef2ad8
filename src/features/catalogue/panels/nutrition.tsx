/*
 * Shows nutrients as a sideways row of square tiles with one picture each. An empty list leaves
 * out the whole row, its title included. The names reach only the pictures' accessibility labels
 * and are printed nowhere.
 */
import { StyleSheet } from 'react-native';
import { Image, View } from '@/components';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { TileRow } from './tile-row';

/**
 * `id` is the React key, so it must be unique within a list. A nutrient without a picture still
 * gets its bordered tile, with an undefined source.
 */
type Nutrient = { id: number; name?: string | null; image?: { url: string } | null };

/** What a plant is good for, in pictures; their names are for screen readers. */
export function Nutrition({ sectionTitle, nutrients }: { sectionTitle?: string; nutrients: Nutrient[] }) {
  if (nutrients.length === 0) return null;
  return (
    <TileRow title={sectionTitle}>
      {nutrients.map(({ id, name, image }) => (
        <View key={id} center style={styles.tile}>
          <Image
            source={image?.url}
            accessibilityLabel={name ?? undefined}
            contentFit="contain"
            style={styles.picture}
          />
        </View>
      ))}
    </TileRow>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: normalize(111),
    height: normalize(111),
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
  picture: { width: normalize(40), height: normalize(40) },
});
