import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { isLongEnough } from '@/core/is-long-enough';
import { loadNextPage, useGetPlantsByCategoryQuery, useLazyGetCategorySearchQuery } from './endpoints';
import type { CategoryPlantResult } from './schemas';

/** The plants of a category, or those among them that go by a name. */
export function useCategoryPlants(id: string | undefined, searchQuery: string) {
  const categoryId = id ?? '0';
  const category = useGetPlantsByCategoryQuery({ categoryId, page: 1 });
  const [search, found] = useLazyGetCategorySearchQuery();
  const isSearching = isLongEnough(searchQuery);

  // Before the new text is painted: "no results" must not show, even for a frame, for what wasn't searched yet.
  useLayoutEffect(() => {
    if (isSearching && id) void search({ searchQuery, categoryId: id });
  }, [isSearching, searchQuery, id, search]);

  // Whoever has scrolled still sees the next search from its best match on.
  const listRef = useRef<FlashListRef<CategoryPlantResult>>(null);
  useEffect(() => listRef.current?.scrollToOffset({ offset: 0, animated: false }), [isSearching, found.data]);

  const { data, isFetching } = isSearching ? found : category;
  const plants = data?.data;
  return {
    listRef,
    plants,
    isLoading: isFetching && !plants?.length,
    isNothingFound: isSearching && plants?.length === 0,
    loadMore: isSearching ? undefined : () => loadNextPage(categoryId),
  };
}
