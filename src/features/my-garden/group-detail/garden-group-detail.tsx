/*
 * Shows the group named by the route's id as a two-column grid that asks for more plants as its
 * end comes near. The plants come from useGroupPlants, the group's name from the slice. While they
 * load a skeleton takes the grid's place, and a group without plants gets an invitation to add
 * one. Two sheets stay mounted beside whichever of these is shown: one for the chosen plant,
 * filled from state, and one for the group itself, opened from the header.
 */
import { FlashList } from '@shopify/flash-list';
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header, NextPageSpinner, type SheetHandle, SteadyView, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { HorizontalThreeDotIcon } from '@/design-system/icons/horizontal-three-dot-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { DEFAULT_GROUP_ID } from '../constants';
import { PlantOptionsSheet } from '../plant-options/plant-options-sheet';
import type { GardenPlant } from '../schemas';
import { selectGardenGroups } from '../slice';
import { EmptyGroupView } from './empty-group-view';
import { GardenGroupDetailSkeleton } from './garden-group-detail-skeleton';
import { GardenOptionsSheet } from './garden-options-sheet';
import { GroupPlantItem } from './group-plant-item';
import { PAGE_SIZE, useGroupPlants } from './use-group-plants';

/** The plants of one group of the garden. */
export function GardenGroupDetail() {
  const { id = '', name = '' } = useAppLocalSearchParams();
  // The slice's name goes first, so the header follows when it changes; the route's name was fixed
  // on navigation and serves only while the slice has no such group. Ids are compared as strings
  // because the route's is one: a group with the id 7 is found by "7".
  const groupName = useAppSelector(selectGardenGroups).find((group) => String(group.id) === id)?.name ?? name;
  // Keeps the plant whose options were pressed last; one sheet serves the whole grid.
  const [chosenPlant, setChosenPlant] = useState<GardenPlant>();
  const groupOptionsRef = useRef<SheetHandle>(null);
  const plantOptionsRef = useRef<SheetHandle>(null);
  // Test isLoading before the number of plants: a group still loading has none to show yet, and
  // would otherwise be taken for an empty one.
  const { plants, isLoading, isMoreToCome, loadMore } = useGroupPlants(id);
  // Added to the grid's bottom padding, so that the last row can scroll clear of the system's bar:
  // an inset of 34 gives 34 plus size5.
  const { bottom } = useSafeAreaInsets();

  return (
    <View flex={1} color={colorTokens.surface.backgroundPrimary}>
      <Header
        withBottomBorder
        backVisible
        center={groupName}
        RightComponent={
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={t('myGarden:groupOptions.description')}
            hitSlop={15}
            onPress={() => groupOptionsRef.current?.show()}
          >
            <HorizontalThreeDotIcon />
          </TouchableOpacity>
        }
      />
      {isLoading ? (
        <GardenGroupDetailSkeleton />
      ) : plants.length === 0 ? (
        <EmptyGroupView />
      ) : (
        <SteadyView
          flex={1}
          // A changed plant moves with the server's answer. Pages that come below hold up nobody who scrolls.
          shown={plants
            .slice(0, PAGE_SIZE)
            .map(({ _id }) => _id)
            .join()}
        >
          <FlashList
            data={plants}
            // What is new stands first, and must not arrive out of sight.
            maintainVisibleContentPosition={{ disabled: true }}
            numColumns={2}
            keyExtractor={({ _id }) => _id}
            showsVerticalScrollIndicator={false}
            onEndReachedThreshold={0.5}
            onEndReached={loadMore}
            ListFooterComponent={isMoreToCome ? NextPageSpinner : undefined}
            contentContainerStyle={[styles.grid, { paddingBottom: bottom + normalizedSizes.size5 }]}
            renderItem={({ item }) => (
              <GroupPlantItem
                imageUrl={item.thumbnail.url}
                name={item.name}
                onPress={() => router.push({ pathname: '/plant-detail', params: { id: item.strapiKey } })}
                onOptionsPress={() => {
                  // The state is set first, as the sheet reads its plant from there. The group
                  // that goes with it is the route's id, not the plant's own groupId, and the same
                  // id picks the removeType: "delete" in the default group, "remove-from-group" in
                  // another.
                  setChosenPlant(item);
                  plantOptionsRef.current?.show();
                }}
              />
            )}
          />
        </SteadyView>
      )}
      <PlantOptionsSheet
        sheetRef={plantOptionsRef}
        plantId={chosenPlant?.strapiKey ?? ''}
        plantName={chosenPlant?.name ?? ''}
        plantGroupId={chosenPlant?._id ?? ''}
        groupId={id}
        removeType={id === DEFAULT_GROUP_ID ? 'delete' : 'remove-from-group'}
      />
      <GardenOptionsSheet sheetRef={groupOptionsRef} groupId={id} groupName={groupName} />
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { paddingTop: normalizedSizes.size5, paddingHorizontal: normalizedSizes.size3_5 },
});
