import type { ImageProps } from 'expo-image';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Image } from '../image/image';
import { Text } from '../text/text';

type CategoryItemProps = {
  title: string;
  image?: ImageProps['source'];
  imageProps?: ImageProps;
  /** The tile's ground, where the picture leaves it free. */
  color?: string;
  onSelect: () => void;
};

/** A picture tile with its title in the corner. */
export function CategoryItem({ title, image, imageProps, color, onSelect }: CategoryItemProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.tile, color !== undefined && { backgroundColor: color }]}
      onPress={onSelect}
    >
      {image != null && <Image source={image} style={StyleSheet.absoluteFill} {...imageProps} />}
      <Text variant="footnote" weight="bold" style={styles.title}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    aspectRatio: 1.5,
    maxHeight: normalizedSizes.size28,
    marginHorizontal: normalizedSizes.size2,
    marginVertical: normalizedSizes.size1,
    borderRadius: normalizedSizes.size4,
    overflow: 'hidden',
    backgroundColor: colorTokens.componentColors.buttons.secondaryButton.bg,
  },
  title: {
    position: 'absolute',
    top: normalizedSizes.size3_5,
    left: normalizedSizes.size3_5,
    width: '60%',
    // Outlines the dark letters on a dark picture; a haze would dull the colours of all others.
    textShadowColor: colorTokens.base.white,
    textShadowRadius: normalizedSizes.size1,
  },
});
