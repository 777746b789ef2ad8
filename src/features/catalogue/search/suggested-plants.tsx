/*
 * Two lists of plants to pick from around a search: one from the recent searches in the store, the
 * other from the trending plants kept by home. Both only read the store and draw a card for each
 * plant in the same scrolling column. A press hands the whole plant to onSelect, which opens its
 * page unless the caller gives another handler.
 */
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PlantCard } from '@/components';
import { keyboardDismissMode } from '@/components/keyboard/dismiss-mode';
import { useAppSelector } from '@/core/hooks';
import type { FeaturedPlant } from '@/features/home/schemas';
import { selectHome } from '@/features/home/slice';
import type { PlantSearchResult } from './schemas';
import { selectRecentSearches } from './slice';

/**
 * The two lists hold different shapes of plant, so one handler must cope with both.
 */
export type OnSelectPlant = (plant: PlantSearchResult | FeaturedPlant) => void;

/**
 * The referrer goes along in the route, where useReviewAfterIdentification reads it: 'search' does
 * not lead to a request for a review.
 */
export const openFoundPlant: OnSelectPlant = ({ id }) =>
  router.navigate({ pathname: '/plant-detail', params: { id, referrer: 'search' } });

type SuggestionsProps = { onSelect?: OnSelectPlant };

export function RecentSearches({ onSelect = openFoundPlant }: SuggestionsProps) {
  // A thumbnail may lack its small format. The card then gets undefined as its address, not the
  // full picture.
  const { recentSearches } = useAppSelector(selectRecentSearches);
  return (
    <Column>
      {recentSearches.map((plant) => (
        <PlantCard
          key={plant.id}
          commonName={plant.name}
          scientificName={plant.botanicalName}
          imageURL={plant.thumbnail.formats?.thumbnail?.url}
          onPress={() => onSelect(plant)}
        />
      ))}
    </Column>
  );
}

export function TopTrendings({ onSelect = openFoundPlant }: SuggestionsProps) {
  const { trending } = useAppSelector(selectHome);
  return (
    <Column>
      {trending.map((plant) => (
        <PlantCard
          key={plant.id}
          commonName={plant.name}
          scientificName={plant.botanicalName}
          imageURL={plant.thumbnail.url}
          onPress={() => onSelect(plant)}
        />
      ))}
    </Column>
  );
}

/**
 * With "handled" a card takes the first tap even while the keyboard is up; by default that tap
 * would only close the keyboard. The bottom inset pads the content, so the last card can be
 * scrolled clear of the screen's edge.
 */
function Column({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={keyboardDismissMode}
      contentContainerStyle={{ paddingBottom: bottom }}
    >
      {children}
    </ScrollView>
  );
}
