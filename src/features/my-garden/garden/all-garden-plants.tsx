/*
 * Draws the garden slice's plants as one vertical list, with the caller's header scrolling as its
 * first element. The slice supplies both the plants and the flag that tells a garden not yet read
 * from an empty one. One options sheet, mounted beside the list, serves all the cards: a card's
 * three dots put its plant into state and then show the sheet through a ref, while a tap on the
 * card itself opens the plant's detail page.
 */
import { FlashList } from '@shopify/flash-list';
import { router } from 'expo-router';
import { type ReactElement, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PlantCard, PlantListSkeleton, type SheetHandle, SteadyView, Text } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { DEFAULT_GROUP_ID } from '../constants';
import { PlantOptionsSheet } from '../plant-options/plant-options-sheet';
import type { GardenPlant } from '../schemas';
import { selectMyGarden } from '../slice';
import { EmptyGardenView } from './empty-garden-view';

/** The list scrolls with what stands above it: a small phone has little room for both. */
export function AllGardenPlants({ header }: { header: ReactElement }) {
  // An empty array alone doesn't mean an empty garden: until isGardenRead is true the list shows
  // the skeleton, and only then the invitation to add a first plant.
  const { allGardenPlants, isGardenRead } = useAppSelector(selectMyGarden);
  // Holds the plant as it was when its options were pressed. Before the first press it is
  // undefined, hence the fallbacks in the sheet's props.
  const [chosenPlant, setChosenPlant] = useState<GardenPlant>();
  const optionsRef = useRef<SheetHandle>(null);

  return (
    <>
      {/* A changed plant moves with the server's answer, when its sheet may have been closed long ago. */}
      <SteadyView flex={1} shown={allGardenPlants.map(({ _id }) => _id).join()}>
        <FlashList
          data={allGardenPlants}
          // What is new stands first, and must not arrive out of sight.
          maintainVisibleContentPosition={{ disabled: true }}
          keyExtractor={({ _id }) => _id}
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            <>
              {header}
              {allGardenPlants.length > 0 && (
                <Text role="heading" variant="body2" weight="semibold" style={styles.title}>
                  {t('myGarden:allPlants')}
                </Text>
              )}
            </>
          }
          ListEmptyComponent={isGardenRead ? EmptyGardenView : PlantListSkeleton}
          renderItem={({ item }) => (
            <PlantCard
              variant="three-dot"
              commonName={item.name}
              scientificName={item.botanicalName}
              imageURL={item.thumbnail.url}
              style={styles.plant}
              onPress={() => router.push({ pathname: '/plant-detail', params: { id: item.strapiKey } })}
              onOptionPress={() => {
                // Set before the sheet is shown, as the sheet takes its plant from this state. Its
                // plantId is the strapiKey, which the detail page gets too, whereas plantGroupId
                // is the _id of this very copy: two copies of one catalogue plant share the first
                // and differ in the second.
                setChosenPlant(item);
                optionsRef.current?.show();
              }}
            />
          )}
        />
      </SteadyView>
      <PlantOptionsSheet
        sheetRef={optionsRef}
        plantId={chosenPlant?.strapiKey ?? ''}
        plantName={chosenPlant?.name ?? ''}
        plantGroupId={chosenPlant?._id ?? ''}
        groupId={chosenPlant?.groupId ?? DEFAULT_GROUP_ID}
        removeType="delete"
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: normalizedSizes.size5 },
  title: { marginHorizontal: normalizedSizes.size5 },
  plant: { backgroundColor: 'transparent' },
});
