import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Image, Text } from '@/components';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { HorizontalThreeDotIcon } from '@/design-system/icons/horizontal-three-dot-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

type GroupPlantItemProps = {
  imageUrl: string;
  name: string;
  onPress: () => void;
  onOptionsPress: () => void;
};

/** A plant as a picture tile. */
export function GroupPlantItem({ imageUrl, name, onPress, onOptionsPress }: GroupPlantItemProps) {
  return (
    // A browser allows no button in a button.
    <TouchableOpacity role="group" aria-label={name} style={styles.tile} onPress={onPress}>
      <Image
        source={imageUrl || imageAssets.emptyGroupThumbnail}
        recyclingKey={imageUrl}
        contentFit="cover"
        style={styles.fill}
      />
      <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.3)']} style={styles.fill} />
      <Text
        variant="callout"
        weight="bold"
        numberOfLines={1}
        color={colorTokens.base.white}
        style={styles.name}
      >
        {name}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={t('myGarden:plantOptions.description')}
        hitSlop={20}
        style={styles.options}
        onPress={onOptionsPress}
      >
        <HorizontalThreeDotIcon color={colorTokens.base.white} />
      </TouchableOpacity>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    height: normalize(216, 'height'),
    marginHorizontal: normalizedSizes.size1_5,
    marginBottom: normalizedSizes.size3,
    borderRadius: normalizedSizes.size3,
    overflow: 'hidden',
    backgroundColor: colorTokens.surface.backgroundSecondary,
  },
  fill: StyleSheet.absoluteFill,
  name: {
    position: 'absolute',
    left: normalizedSizes.size3,
    right: normalizedSizes.size3,
    bottom: normalizedSizes.size3,
    // White letters would get lost on a light pot.
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowRadius: normalizedSizes.size1,
  },
  options: {
    position: 'absolute',
    top: normalizedSizes.size3,
    right: normalizedSizes.size3,
    width: normalizedSizes.size9,
    height: normalizedSizes.size7,
    borderRadius: normalizedSizes.size7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorTokens.foreground.mediumEmphasis,
  },
});
