import type { ImageProps } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { colorTokens, normalizedSizes, rgba } from '@/design-system/tokens';
import { Image } from '../image/image';
import { Text } from '../text/text';

type CategoryItemProps = {
  title: string;
  image?: ImageProps['source'];
  imageProps?: ImageProps;
  onSelect: () => void;
};

// Keeps the dark title readable on a dark picture.
const haze = [rgba('white', 0.7), rgba('white', 0)] as const;

/** A picture tile with its title in the corner. */
export function CategoryItem({ title, image, imageProps, onSelect }: CategoryItemProps) {
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.tile} onPress={onSelect}>
      {image != null && (
        <>
          <Image source={image} style={StyleSheet.absoluteFill} {...imageProps} />
          <LinearGradient
            colors={haze}
            start={{ x: 0, y: 0 }}
            end={{ x: 0.4, y: 0.8 }}
            style={StyleSheet.absoluteFill}
          />
        </>
      )}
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
  },
});
