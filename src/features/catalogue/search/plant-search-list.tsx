import { type ReactNode, useLayoutEffect } from 'react';
import { PlantListSkeleton, View } from '@/components';
import { isLongEnough } from '@/core/is-long-enough';
import { colorTokens } from '@/design-system/tokens';
import { useLazyGetSearchQuery } from './endpoints';
import { SearchList } from './search-list';
import type { OnSelectPlant } from './suggested-plants';

type PlantSearchListProps = {
  searchQuery: string;
  /** Takes the place of opening the plant. */
  onSelect?: OnSelectPlant;
  /** Stand there before a search, in place of the plants last looked for. */
  suggestions?: ReactNode;
};

/** The plants that go by a name, for the space under a search field. */
export function PlantSearchList({ searchQuery, onSelect, suggestions }: PlantSearchListProps) {
  const [search, { data, currentData, originalArgs, isFetching }] = useLazyGetSearchQuery();

  // Before the new text is painted: "no results" must not show, even for a frame, for what wasn't searched yet.
  useLayoutEffect(() => {
    if (isLongEnough(searchQuery)) void search(searchQuery);
  }, [searchQuery, search]);

  // The latest hits stay while the text is too short to search; that there are none is said of no other text.
  const isAnswer = data?.data.length || (currentData && originalArgs === searchQuery);

  return (
    <View flex={1} color={colorTokens.base.white}>
      {isFetching ? (
        <PlantListSkeleton />
      ) : (
        <SearchList
          query={searchQuery}
          data={isAnswer ? data?.data : undefined}
          onSelect={onSelect}
          suggestions={suggestions}
        />
      )}
    </View>
  );
}
