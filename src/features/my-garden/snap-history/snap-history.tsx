/*
 * Shows the history in one of three forms: a spinner while the first list loads, an invitation
 * when there is nothing, or the list of cards. Data and actions come from the hook, while this
 * component connects them to the cards and to two sheets. One sheet starts an identification from
 * the empty view, the other saves a chosen plant to the garden.
 */
import { FlashList } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { type SheetHandle, Spinner, SteadyView, Text, View } from '@/components';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { AddPlantModal } from '@/features/identification/help/add-plant-modal';
import { SaveToGardenModal } from '../save-to-garden/save-to-garden-modal';
import { EmptySnapView } from './empty-snap-view';
import { SnapCard } from './snap-card';
import { useSnapHistory } from './use-snap-history';

/** Everything that the user identified, the latest first. */
export function SnapHistory() {
  // gardenKeys goes to the list as extraData too. Rows aren't drawn anew when only the garden
  // changes, so without it a card would go on offering a plant that has just been saved.
  const { snaps, gardenKeys, isLoading, chosenPlant, saveSheetRef, addToGarden, askToDelete } =
    useSnapHistory();
  // Null until the sheet is mounted, hence the optional call where it is opened.
  const addPlantRef = useRef<SheetHandle>(null);

  // Neither sheet is mounted in this branch, so nothing can be opened before loading ends.
  if (isLoading) {
    return (
      <View center flex={1} space={normalizedSizes.size3}>
        <Spinner />
        <Text variant="body3">{t('myGarden:snapHistory.loading')}</Text>
      </View>
    );
  }
  // The sheets stand beside the choice between empty view and list, not inside it. An open sheet
  // thus survives a change from one to the other, such as when the last entry is deleted.
  return (
    <>
      {snaps.length === 0 ? (
        <EmptySnapView onIdentifyPress={() => addPlantRef.current?.show()} />
      ) : (
        <>
          <Text role="heading" variant="headline3" weight="bold" style={styles.title}>
            {t('myGarden:snapHistory.title')}
          </Text>
          <SteadyView flex={1} shown={snaps.map(({ processId }) => processId).join()}>
            <FlashList
              data={snaps}
              // What is new stands first, and must not arrive out of sight.
              maintainVisibleContentPosition={{ disabled: true }}
              extraData={gardenKeys}
              keyExtractor={({ processId }) => processId}
              contentContainerStyle={styles.list}
              renderItem={({ item }) => (
                <SnapCard
                  imageUrl={item.result.thumbnail.url}
                  commonName={item.result.name}
                  botanicalName={item.result.botanicalName}
                  date={item.createdAt}
                  isAlreadyAddedToGarden={gardenKeys.has(String(item.result.id))}
                  onAdd={() => void addToGarden(item)}
                  onDelete={() => askToDelete(item)}
                />
              )}
            />
          </SteadyView>
        </>
      )}
      <AddPlantModal sheetRef={addPlantRef} />
      <SaveToGardenModal sheetRef={saveSheetRef} plantId={chosenPlant?.id} plantName={chosenPlant?.name} />
    </>
  );
}

/**
 * The specific bottom margin wins over the general one, which leaves a smaller gap between title
 * and list.
 */
const styles = StyleSheet.create({
  title: { margin: normalizedSizes.size5, marginBottom: normalizedSizes.size3 },
  list: { paddingHorizontal: normalizedSizes.size5, paddingBottom: normalizedSizes.size5 },
});
