/*
 * Shows a tip's title and text beside a square picture, all in one pressable row. The text column
 * takes the room that the picture leaves, and long texts are cut at one line for the title and
 * four for the description.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Image } from '../image/image';
import { Text } from '../text/text';
import { View, type ViewProps } from '../view/view';

type GardeningTipCardProps = {
  title: string;
  description: string;
  /**
   * Also serves as the recycling key, so a reused image view doesn't keep showing another tip's
   * picture.
   */
  imageURL?: string;
  /** Goes over the card's own box, say its width or margins. */
  viewProps?: ViewProps;
  onPress?: () => void;
};

/** The beginning of a gardening tip, with its picture. */
export function GardeningTipCard({
  title,
  description,
  imageURL,
  viewProps,
  onPress,
}: GardeningTipCardProps) {
  // `viewProps` reach the inner box only, so a width given there doesn't size the touchable.
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress}>
      <View
        row
        p={normalizedSizes.size3}
        mx={normalizedSizesWidth.size2}
        space={normalizedSizes.size3}
        radius={normalizedSizes.size4}
        color={colorTokens.componentColors.buttons.secondaryButton.bg}
        {...viewProps}
      >
        <View flex={1} space={normalizedSizes.size1}>
          <Text variant="callout" weight="semibold" numberOfLines={1}>
            {title}
          </Text>
          <Text variant="caption" color={colorTokens.foreground.mediumEmphasis} numberOfLines={4}>
            {description}
          </Text>
        </View>
        <Image source={imageURL} recyclingKey={imageURL} style={styles.picture} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * Both sides are scaled by the same call, which keeps the picture square.
 */
const styles = StyleSheet.create({
  picture: {
    width: normalize(116),
    height: normalize(116),
    borderRadius: normalizedSizes.size3_5,
    backgroundColor: colorTokens.foreground.solidSecondary,
  },
});
