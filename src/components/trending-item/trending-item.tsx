import { LinearGradient } from 'expo-linear-gradient';
import { router } from 'expo-router';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Image } from '../image/image';
import { Text } from '../text/text';
import { View } from '../view/view';

type TrendingItemProps = { id: string | number; imageUrl: string; name: string; label?: string };

/** A tall picture of a catalogue plant; a press opens the plant. */
export function TrendingItem({ id, imageUrl, name, label }: TrendingItemProps) {
  const openPlant = () => router.navigate({ pathname: '/plant-detail', params: { id } });
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.tile} onPress={openPlant}>
      <Image source={imageUrl || imageAssets.emptyGroupThumbnail} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.3)']} style={styles.shade} />
      {label && (
        <View style={styles.badge}>
          <Text variant="footnote2" weight="medium" color={colorTokens.base.white}>
            {label}
          </Text>
        </View>
      )}
      <Text variant="callout" weight="bold" color={colorTokens.base.white} style={styles.name}>
        {name}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: normalize(140),
    height: normalize(220, 'height'),
    alignItems: 'flex-start',
    padding: normalizedSizes.size3,
    marginHorizontal: normalizedSizes.size1,
    borderRadius: normalizedSizes.size4,
    overflow: 'hidden',
    backgroundColor: colorTokens.tertiary.soft,
  },
  shade: { ...StyleSheet.absoluteFill, zIndex: 1 },
  badge: {
    paddingHorizontal: normalizedSizes.size2_5,
    paddingVertical: normalize(5, 'height'),
    borderRadius: normalizedSizes.size9,
    backgroundColor: colorTokens.componentColors.badge.secondaryBadge.bg,
  },
  name: {
    marginTop: 'auto',
    zIndex: 2,
    // White letters would get lost on a light pot.
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowRadius: normalizedSizes.size1,
  },
});
