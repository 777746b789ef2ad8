/*
 * Shows a group's pictures, title and number of plants, and keeps the store's current group in
 * step with what the user presses. The card and its pill are separate targets: the card opens the
 * group, or runs the caller's handler instead, while the pill chooses the group and then leaves
 * adding the plant to the caller.
 */
import { router } from 'expo-router';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { setCurrentGroup } from '@/features/my-garden/slice';
import { BadgeButton } from '../badge-button/badge-button';
import { Text } from '../text/text';
import { View } from '../view/view';
import { ThumbnailStack } from './thumbnail-stack';

type GardenGroupCardProps = {
  id: string;
  title: string;
  plantCount: number;
  images?: string[];
  onAddPlant: () => void;
  /** Takes the place of opening the group. */
  onPress?: () => void;
  loading?: boolean;
  /**
   * Goes to the pill alone, as `loading` does; the card around it still answers a press.
   */
  disabled?: boolean;
};

/** A group of the garden, with a pill that adds a plant to it. */
export function GardenGroupCard({
  id,
  title,
  plantCount,
  images,
  onAddPlant,
  onPress,
  loading,
  disabled,
}: GardenGroupCardProps) {
  // Both shown and read out in the label, so the two can't differ.
  const count = `${plantCount} ${t('myGarden:groups.plants')}`;
  const dispatch = useAppDispatch();
  const makeCurrent = () => dispatch(setCurrentGroup({ count: plantCount, id, name: title }));

  // Runs only when the caller gives no `onPress`. A given one replaces both steps, so the current
  // group then stays as it was.
  const openGroup = () => {
    makeCurrent();
    router.push({ pathname: '/garden-group-detail', params: { id, name: title } });
  };
  // The order matters: the dispatch is done before `onAddPlant` runs, so the caller's handler
  // already finds this group in the store.
  const addPlant = () => {
    makeCurrent();
    onAddPlant();
  };

  return (
    <TouchableOpacity
      role="group" // A browser allows no button in a button.
      aria-label={`${title}, ${count}`}
      style={styles.card}
      onPress={onPress ?? openGroup}
    >
      <ThumbnailStack groupId={id} images={images} size="large" />
      <View centerY>
        <Text variant="callout" weight="bold">
          {title}
        </Text>
        <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
          {count}
        </Text>
        {/* Takes the touches that a disabled pill lets through, which would open the group. */}
        <View onStartShouldSetResponder={() => true}>
          <BadgeButton
            title={t('myGarden:groups.addPlant')}
            loading={loading}
            disabled={disabled}
            style={styles.pill}
            onPress={addPlant}
          />
        </View>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: normalizedSizes.size4,
    padding: normalizedSizes.size4,
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size3,
  },
  pill: {
    alignSelf: 'flex-start',
    height: normalize(33, 'height'),
    marginTop: normalizedSizes.size2,
    marginHorizontal: 0,
    marginLeft: -normalizedSizes.size2,
  },
});
