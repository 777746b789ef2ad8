/*
 * Draws one fact about a plant as a row, with an icon beside a bold title and a smaller
 * description.
 */
import { StyleSheet } from 'react-native';
import { Text, View } from '@/components';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { FeatureIconLookup } from '../../feature-icons/feature-icon-lookup';
import { SmallLeafsIcon } from '../../feature-icons/small-leafs-icon';

type FeatureInfoCardProps = { name?: string; title: string; description: string };

export function FeatureInfoCard({ name = '', title, description }: FeatureInfoCardProps) {
  // A name that the lookup doesn't know gets the small leaves, so the row still has its picture.
  const Icon = FeatureIconLookup[name] ?? SmallLeafsIcon;
  return (
    <View flex={1} row px={normalizedSizes.size4} pt={normalizedSizes.size2} space={normalizedSizes.size3}>
      <Icon width={normalizedSizes.size6} height={normalizedSizes.size6} />
      <View flex={1} pb={normalizedSizes.size3} space={normalizedSizes.size0_5} style={styles.texts}>
        <Text weight="bold">{title}</Text>
        <Text variant="footnote2" color={colorTokens.foreground.mediumEmphasis}>
          {description}
        </Text>
      </View>
    </View>
  );
}

/**
 * The line belongs to the column of texts, not to the row, so it starts beside the icon and not
 * under it.
 */
const styles = StyleSheet.create({
  texts: { borderBottomWidth: 1, borderBottomColor: colorTokens.borders.default },
});
