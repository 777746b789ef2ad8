/*
 * Draws one matching plant and lets the user add it to the garden. The garden slice decides
 * whether the add button is there. A press first checks the connection, then opens the save sheet
 * through a ref. The sheet is a sibling of the card and not part of its foot, so it does not
 * vanish together with the button.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { BadgeButton, Image, type SheetHandle, Text, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { CheckIcon } from '@/design-system/icons/check-icon';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { isOnlineToSave } from '@/features/my-garden/is-network-connected';
import { SaveToGardenModal } from '@/features/my-garden/save-to-garden/save-to-garden-modal';
import { selectMyGarden } from '@/features/my-garden/slice';
import { playHaptic } from '@/platform/haptics';
import { ADD_HEIGHT, ADD_WIDTH, PICTURE_SIZE, ResultCardLayout } from './result-card-layout';
import type { PlantFinderResult } from './schemas';

/** A plant that matches, with its matching traits. It can be added until the garden has it. */
export function ResultCard({ result }: { result: PlantFinderResult }) {
  const { id, name, botanicalName, thumbnail, tagValues } = result;
  const { allGardenPlants } = useAppSelector(selectMyGarden);
  // The schema allows an id to be a number or a string, while strapiKey is compared as a string:
  // an id of 7 matches the key '7'.
  const isInGarden = allGardenPlants.some(({ strapiKey }) => strapiKey === String(id));
  const sheetRef = useRef<SheetHandle>(null);

  const add = async () => {
    // Without a connection the press ends here, before the haptic and the sheet.
    if (!(await isOnlineToSave())) return;
    void playHaptic('medium');
    // The card may have been unmounted during the check, and then there is no sheet left to show.
    sheetRef.current?.show();
  };

  // An empty thumbnail address falls back to the placeholder too, which ?? would not do. The list
  // reuses card views, so recyclingKey tells the image that it now belongs to another plant and
  // must not keep the previous picture. An empty list of traits is turned into undefined, because
  // the layout would draw a row for an empty array. Once the plant is in the garden, the foot is
  // false and its strip disappears.
  return (
    <>
      <ResultCardLayout
        picture={
          <Image
            source={thumbnail.url || imageAssets.emptyGroupThumbnail}
            recyclingKey={String(id)}
            style={styles.picture}
          />
        }
        names={
          <>
            <Text weight="bold" numberOfLines={2}>
              {name}
            </Text>
            <Text variant="footnote" numberOfLines={1} color={colorTokens.foreground.mediumEmphasis}>
              {botanicalName}
            </Text>
          </>
        }
        traits={
          tagValues?.length
            ? tagValues.map((value) => <Trait key={value.id} title={value.title} />)
            : undefined
        }
        foot={
          !isInGarden && (
            <BadgeButton
              title={t('common:add')}
              aria-label={`${t('common:add')}: ${name}`}
              hitSlop={addSlop}
              style={styles.add}
              onPress={add}
            />
          )
        }
      />
      {/* The sheet stays when the plant has arrived in the garden: it still has to say so. */}
      <SaveToGardenModal
        sheetRef={sheetRef}
        plantId={id}
        plantName={name}
        plantImage={thumbnail.url}
        onSuccess={() => logEvent('plant_finder_added_to_garden', undefined, 'all')}
      />
    </>
  );
}

const Trait = ({ title }: { title: string }) => (
  <View row centerX space={normalizedSizes.size1_5}>
    <View center style={styles.check}>
      <CheckIcon width={normalizedSizes.size2} height={normalizedSizes.size2} />
    </View>
    <Text variant="footnote2">{title}</Text>
  </View>
);

const { size6 } = normalizedSizes;
/**
 * Enlarges the area that takes a touch around the small button without changing the layout. Being
 * a module constant, it is ready before any card renders, although it stands below the component.
 */
const addSlop = {
  top: size6,
  bottom: size6,
  left: normalizedSizesWidth.size6,
  right: normalizedSizesWidth.size6,
};

/**
 * The picture and the button take their sizes from the layout file, which keeps them equal to
 * those of the skeleton.
 */
const styles = StyleSheet.create({
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: normalizedSizes.size3,
    backgroundColor: colorTokens.tertiary.light,
  },
  check: {
    width: normalizedSizes.size4,
    height: normalizedSizes.size4,
    borderRadius: normalizedSizes.size4,
    backgroundColor: colorTokens.success.default,
  },
  add: { width: ADD_WIDTH, height: ADD_HEIGHT, marginHorizontal: 0 },
});
