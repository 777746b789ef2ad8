/*
 * Shows one category's plants in a list that either pages through the category or holds the hits
 * of a search. The search bar's text goes into state, `useCategoryPlants` turns it and the route's
 * id into the list's data and flags, and the body picks skeleton, empty notice or list from them
 * in that order. A press on a card opens the plant's page; its plus button hands the plant to
 * `useAddToGarden`, whose state feeds the modal below the list.
 */
import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { Header, NextPageSpinner, PlantCard, PlantListSkeleton, SearchBar, SteadyView } from '@/components';
import { t } from '@/core/translations';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { colorTokens } from '@/design-system/tokens';
import { SaveToGardenModal } from '@/features/my-garden/save-to-garden/save-to-garden-modal';
import { NoPlantsFound } from '../search/no-plants-found';
import { PlantList } from '../search/plant-list';
import { useAddToGarden } from './use-add-to-garden';
import { useCategoryPlants } from './use-category-plants';

/** The plants of one category, to browse, to search and to add to the garden. */
export function PlantCategories() {
  const { id, title } = useAppLocalSearchParams();
  const [searchQuery, setSearchQuery] = useState('');
  // `loadMore` is undefined during a search, so reaching the end of the hits asks for nothing.
  const { plants, shown, isLoading, isNothingFound, hasMore, loadMore } = useCategoryPlants(id, searchQuery);
  // The modal is mounted before a plant is chosen, so that `sheetRef` is set by the first press;
  // until then its plant props are undefined.
  const { sheetRef, chosenPlant, addToGarden } = useAddToGarden();

  // With no dependencies the event is logged on mount, not again for each search or page.
  useEffect(() => logEvent('lnd_category_detail'), []);

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <Header withBottomBorder backVisible center={title} />
      <SearchBar placeholder={t('home:categories.searchPlaceholder')} onSearch={setSearchQuery} />
      <SteadyView flex={1} shown={shown}>
        {isLoading ? (
          <PlantListSkeleton />
        ) : isNothingFound ? (
          <NoPlantsFound query={searchQuery} />
        ) : (
          <PlantList
            data={plants}
            onEndReached={loadMore}
            ListFooterComponent={hasMore ? NextPageSpinner : undefined}
            renderItem={({ item }) => (
              <PlantCard
                variant="circular-plus"
                id={item.id}
                commonName={item.name}
                scientificName={item.botanicalName}
                imageURL={item.thumbnail.formats?.small?.url}
                onPress={() => router.push({ pathname: '/plant-detail', params: { id: item.id } })}
                onAddToGardenPress={() => void addToGarden(item)}
              />
            )}
          />
        )}
      </SteadyView>
      <SaveToGardenModal
        sheetRef={sheetRef}
        plantId={chosenPlant?.id}
        plantName={chosenPlant?.name}
        plantImage={chosenPlant?.thumbnail.formats?.small?.url}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colorTokens.base.white } });
