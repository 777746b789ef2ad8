import type { ReactNode } from 'react';
import { PlantCard } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { IdentifyInstead, NoPlantsFound } from './no-plants-found';
import { PlantList } from './plant-list';
import type { PlantSearchResult } from './schemas';
import { addRecentSearches, selectRecentSearches } from './slice';
import { type OnSelectPlant, openFoundPlant, RecentSearches, TopTrendings } from './suggested-plants';

/** So few hits may well lack the plant that was meant. */
const FEW_HITS = 5;

type SearchListProps = {
  query: string;
  data?: PlantSearchResult[];
  onSelect?: OnSelectPlant;
  suggestions?: ReactNode;
};

/** What a search found; before there is anything to look for, plants that the user may want again or like. */
export function SearchList({ query, data, onSelect, suggestions }: SearchListProps) {
  const { recentSearches } = useAppSelector(selectRecentSearches);
  const dispatch = useAppDispatch();

  const openHit = (hit: PlantSearchResult) => {
    openFoundPlant(hit);
    dispatch(addRecentSearches(hit));
  };

  if (!data) {
    if (suggestions) return suggestions;
    const Suggestions = recentSearches.length > 0 ? RecentSearches : TopTrendings;
    return <Suggestions onSelect={onSelect} />;
  }
  if (data.length === 0) return <NoPlantsFound query={query} />;
  return (
    <PlantList
      data={data}
      renderItem={({ item }) => (
        <PlantCard
          commonName={item.name}
          scientificName={item.botanicalName}
          imageURL={item.thumbnail.formats?.thumbnail?.url}
          onPress={() => (onSelect ?? openHit)(item)}
        />
      )}
      ListFooterComponent={data.length <= FEW_HITS ? IdentifyInstead : undefined}
    />
  );
}
