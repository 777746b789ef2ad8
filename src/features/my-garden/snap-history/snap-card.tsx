/*
 * Draws one past identification: picture, names and a bin above, the date and an add button below.
 * It holds no state and only reports presses, so whoever renders it must pass new props for
 * anything to change.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { BadgeButton, Image, Text, View } from '@/components';
import { dayjs } from '@/core/dates';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { TrashBinIcon } from '@/design-system/icons/trash-bin-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';

type SnapCardProps = {
  /**
   * When this is empty, a picture from the assets is shown instead. It also serves as recycling
   * key: a list reuses its cards, and a changed key tells the image to let go of the former
   * entry's picture.
   */
  imageUrl: string;
  /**
   * Also part of the bin's label for screen readers, which would otherwise read the same on each
   * card.
   */
  commonName: string;
  botanicalName: string;
  /** When the plant was identified. */
  date: string;
  /**
   * Can't fire while the plant counts as added, because the button is disabled then.
   */
  onAdd: () => void;
  /**
   * Called by the bin, whose touch area reaches 15 points beyond its edges. The card neither asks
   * for confirmation nor hides itself.
   */
  onDelete: () => void;
  /**
   * Disables the button and changes its title from "add" to "added". Left out, it counts as false.
   */
  isAlreadyAddedToGarden?: boolean;
};

/** One identification of the past. */
export const SnapCard = ({
  imageUrl,
  commonName,
  botanicalName,
  date,
  onAdd,
  onDelete,
  isAlreadyAddedToGarden = false,
}: SnapCardProps) => (
  <View style={styles.card}>
    <View row centerX space={normalizedSizes.size4} p={normalizedSizes.size3}>
      <Image
        source={imageUrl || imageAssets.emptyGroupThumbnail}
        recyclingKey={imageUrl}
        contentFit="cover"
        style={styles.picture}
      />
      <View flex={1}>
        <Text weight="bold">{commonName}</Text>
        <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
          {botanicalName}
        </Text>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={`${t('myGarden:snapHistory.delete')}: ${commonName}`}
        hitSlop={15}
        style={styles.delete}
        onPress={onDelete}
      >
        <TrashBinIcon color={colorTokens.foreground.lowEmphasis} />
      </TouchableOpacity>
    </View>
    <View row centerX p={normalizedSizes.size3} style={styles.footer}>
      <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
        {dayjs(date).format('MMMM D, YYYY')}
      </Text>
      <BadgeButton
        title={t(isAlreadyAddedToGarden ? 'common:added' : 'common:add')}
        disabled={isAlreadyAddedToGarden}
        style={styles.add}
        onPress={onAdd}
      />
    </View>
  </View>
);

/**
 * Shared by the outline of the card and the line above its footer, so that both keep the same
 * colour.
 */
const { border } = colorTokens.componentColors.borders.primaryBorder;

const styles = StyleSheet.create({
  card: {
    marginBottom: normalizedSizes.size3,
    borderWidth: 1,
    borderColor: border,
    borderRadius: normalizedSizes.size4,
  },
  picture: {
    width: normalizedSizes.size17,
    height: normalizedSizes.size17,
    borderRadius: normalizedSizes.size3,
    backgroundColor: colorTokens.tertiary.light,
  },
  delete: { alignSelf: 'flex-start', padding: normalizedSizes.size1 },
  footer: { justifyContent: 'space-between', borderTopWidth: 1, borderColor: border },
  add: { marginHorizontal: 0 },
});
