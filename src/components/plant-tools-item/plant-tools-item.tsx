import { StyleSheet, TouchableOpacity } from 'react-native';
import { hasTranslation, t } from '@/core/translations';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { Image } from '../image/image';
import { Text } from '../text/text';
import { View } from '../view/view';

type PlantToolsItemProps = {
  /** The tool's name among the "plantTools" texts, as remote configuration gives it. */
  i18nTitleKey: string;
  icon?: string;
  /** The tile's ground. */
  color?: string;
  onSelect: () => void;
};

/** A plant tool as a tile of a grid. */
export function PlantToolsItem({ i18nTitleKey, icon, color, onSelect }: PlantToolsItemProps) {
  const titleKey = `plantTools:${i18nTitleKey}`;
  const title = hasTranslation(titleKey) ? t(titleKey) : i18nTitleKey;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.tile, color !== undefined && { backgroundColor: color }]}
      onPress={onSelect}
    >
      <View width="100%" centerX px={normalizedSizesWidth.size1_5}>
        <Image source={icon} contentFit="contain" cachePolicy="memory-disk" style={styles.icon} />
        {/* Given two lines, a single long word would break anywhere. */}
        <Text
          variant="footnote"
          weight="bold"
          center
          numberOfLines={title.includes(' ') ? 2 : 1}
          style={styles.title}
        >
          {title}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    aspectRatio: 1.5,
    maxHeight: normalizedSizes.size24,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: normalizedSizes.size2,
    borderRadius: normalizedSizes.size4,
    backgroundColor: colorTokens.componentColors.buttons.secondaryButton.bg,
  },
  icon: { width: normalizedSizes.size9, height: normalizedSizes.size9 },
  title: { width: '100%', flexShrink: 1, marginTop: normalizedSizes.size1_5 },
});
