import { router } from 'expo-router';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { t } from '@/core/translations';
import { ChevronRight } from '@/design-system/icons/chevron-right';
import { CircularPlus } from '@/design-system/icons/circular-plus';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { ThumbnailStack } from '../garden-group-card/thumbnail-stack';
import { Spinner } from '../spinner/spinner';
import { Text } from '../text/text';
import { View } from '../view/view';

type ChangeGardenItemProps = {
  id: string;
  title: string;
  plantCount: number;
  images?: string[];
  /** Takes the place of opening the group. */
  onPress?: () => void;
  type?: 'circular-plus' | 'chevron';
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A group of the garden as a row of a list. */
export function ChangeGardenItem({
  id,
  title,
  plantCount,
  images,
  onPress,
  type = 'circular-plus',
  isLoading = false,
  style,
}: ChangeGardenItemProps) {
  const openGroup = () => router.push({ pathname: '/garden-group-detail', params: { id, name: title } });
  return (
    <TouchableOpacity accessibilityRole="button" style={[styles.row, style]} onPress={onPress ?? openGroup}>
      <ThumbnailStack groupId={id} images={images} size="small" />
      <View flex={1} centerY>
        <Text weight="bold">{title}</Text>
        <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
          {`${plantCount} ${t('myGarden:groups.plants')}`}
        </Text>
      </View>
      {isLoading ? <Spinner /> : { 'circular-plus': <CircularPlus />, chevron: <ChevronRight /> }[type]}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalizedSizes.size4,
    paddingVertical: normalizedSizes.size4,
    paddingHorizontal: normalizedSizesWidth.size5,
    borderTopWidth: 1,
    borderColor: colorTokens.borders.default,
  },
});
