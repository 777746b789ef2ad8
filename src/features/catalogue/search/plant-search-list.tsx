import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import { PlantListSkeleton, SteadyView } from '@/components';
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
  const [search, { data, currentData, originalArgs, isFetching, reset }] = useLazyGetSearchQuery();

  const follow = useEffectEvent((text: string) => {
    // Whoever shortens a text keeps what it found. Any other search is over: `reset` also breaks off its request.
    const isKept = text !== '' && originalArgs?.startsWith(text) && !isFetching && currentData?.data.length;
    if (isLongEnough(text)) void search(text);
    else if (!isKept) reset();
  });
  // Before the new text is painted: "no results" must not show, even for a frame, for what wasn't searched yet.
  useLayoutEffect(() => {
    follow(searchQuery);
  }, [searchQuery]);

  // The latest hits stay until there are others, but "nothing found" shows only for the text that found nothing.
  const hits = data?.data.length ? data.data : currentData?.data;

  return (
    <SteadyView flex={1} color={colorTokens.base.white} shown={hits?.map(({ id }) => id).join() ?? ''}>
      {isFetching && !hits?.length ? (
        <PlantListSkeleton />
      ) : (
        <SearchList query={searchQuery} data={hits} onSelect={onSelect} suggestions={suggestions} />
      )}
    </SteadyView>
  );
}
