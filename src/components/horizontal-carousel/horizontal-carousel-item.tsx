/*
 * Draws one entry of the carousel as a pressable row, a picture beside a title and a subtitle that
 * are each cut to one line. It keeps no state: the parent decides what a press does and whether a
 * line is drawn below. The parent also reads the width exported here to work out where its columns
 * lie.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Picture } from '../picture/picture';
import { Text } from '../text/text';
import { View } from '../view/view';

type HorizontalCarouselItemProps = {
  title?: string;
  subtitle?: string;
  imageUrl?: string;
  showBorder: boolean;
  onPress: () => void;
};

/**
 * Fixed rather than taken from the content, since the carousel computes its column offsets and
 * snap points from it.
 */
export const ITEM_WIDTH = normalize(260);

/**
 * The dashes replace only undefined; an empty string is drawn as it is.
 */
export function HorizontalCarouselItem({
  title = '-',
  subtitle = '-',
  imageUrl,
  showBorder,
  onPress,
}: HorizontalCarouselItemProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      style={[styles.item, showBorder && styles.separator]}
      onPress={onPress}
    >
      <Picture address={imageUrl} style={styles.picture} />
      <View flex={1} centerY px={normalizedSizesWidth.size3}>
        <Text variant="callout" weight="bold" numberOfLines={1}>
          {title}
        </Text>
        <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis} numberOfLines={1}>
          {subtitle}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', width: ITEM_WIDTH, paddingVertical: normalizedSizes.size4_5 },
  separator: { borderBottomWidth: 1, borderBottomColor: colorTokens.borders.default },
  picture: {
    width: normalizedSizes.size15,
    height: normalizedSizes.size15,
    borderRadius: normalizedSizes.size3_5,
  },
});
