import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { ChevronRight } from '@/design-system/icons/chevron-right';
import { CircularPlus } from '@/design-system/icons/circular-plus';
import { HorizontalThreeDotIcon } from '@/design-system/icons/horizontal-three-dot-icon';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { selectMyGarden } from '@/features/my-garden/slice';
import { Image } from '../image/image';
import { Text } from '../text/text';
import { View } from '../view/view';

type PlantCardProps = {
  /** The plant's id in the catalogue. */
  id?: string | number;
  commonName: string;
  scientificName?: string;
  imageURL?: string;
  /** What stands at the end of the row; the plus goes once the plant is in the garden. */
  variant?: 'chevron' | 'three-dot' | 'circular-plus' | 'none';
  onPress?: () => void;
  onOptionPress?: () => void;
  onAddToGardenPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A plant as a row of a list. */
export function PlantCard({
  id,
  commonName,
  scientificName,
  imageURL,
  variant = 'chevron',
  onPress,
  onOptionPress,
  onAddToGardenPress,
  style,
}: PlantCardProps) {
  const hasOwnControl = variant === 'three-dot' || variant === 'circular-plus';
  // On a phone the label is all that a screen reader says of the card.
  const label = scientificName ? `${commonName}, ${scientificName}` : commonName;
  return (
    <TouchableOpacity
      // A browser allows no button in a button.
      {...(hasOwnControl ? { role: 'group', 'aria-label': label } : { accessibilityRole: 'button' })}
      onPress={onPress}
    >
      <View row centerX style={[styles.row, style]}>
        <Image
          source={imageURL || imageAssets.emptyGroupThumbnail}
          // A long list gives the row to another plant, which must not show this one's picture meanwhile.
          recyclingKey={imageURL ?? ''}
          style={styles.thumbnail}
        />
        <View flex={1} px={normalizedSizes.size4}>
          <Text weight="bold">{commonName}</Text>
          {scientificName && (
            <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
              {scientificName}
            </Text>
          )}
        </View>
        {variant === 'chevron' && <ChevronRight />}
        {variant === 'three-dot' && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={t('myGarden:plantOptions.description')}
            hitSlop={15}
            onPress={onOptionPress}
          >
            <HorizontalThreeDotIcon color={colorTokens.foreground.lowEmphasis} />
          </TouchableOpacity>
        )}
        {variant === 'circular-plus' && <AddToGarden id={id} onPress={onAddToGardenPress} />}
      </View>
    </TouchableOpacity>
  );
}

function AddToGarden({ id, onPress }: { id?: string | number; onPress?: () => void }) {
  // Looked through while drawing, not in the selector, which every row runs at every change of any state.
  const { allGardenPlants } = useAppSelector(selectMyGarden);
  const isInGarden = allGardenPlants.some(({ strapiKey }) => strapiKey === String(id));
  if (isInGarden) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={t('myGarden:groups.addPlant')}
      hitSlop={15}
      onPress={onPress}
    >
      <CircularPlus />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingVertical: normalizedSizes.size4,
    paddingHorizontal: normalizedSizesWidth.size5,
    borderBottomWidth: 1,
    borderColor: colorTokens.componentColors.borders.primaryBorder.border,
    backgroundColor: colorTokens.base.white,
  },
  thumbnail: {
    width: normalizedSizes.size17,
    height: normalizedSizes.size17,
    borderRadius: normalizedSizes.size3_5,
    backgroundColor: colorTokens.tertiary.light,
  },
});
