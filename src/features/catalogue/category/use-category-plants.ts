import { useLayoutEffect } from 'react';
import { isLongEnough } from '@/core/is-long-enough';
import { loadNextPage, useGetPlantsByCategoryQuery, useLazyGetCategorySearchQuery } from './endpoints';

/** The plants of a category, or those among them that go by a name. */
export function useCategoryPlants(id: string | undefined, searchQuery: string) {
  const categoryId = id ?? '0';
  const category = useGetPlantsByCategoryQuery({ categoryId, page: 1 });
  const [search, found] = useLazyGetCategorySearchQuery();
  const { reset } = found;
  const isSearching = isLongEnough(searchQuery);

  // Before the new text is painted: "no results" must not show, even for a frame, for what wasn't searched yet.
  useLayoutEffect(() => {
    if (isSearching && id) void search({ searchQuery, categoryId: id });
    // A request that is still under way is broken off by this, and its failure troubles nobody.
    else reset();
  }, [isSearching, searchQuery, id, search, reset]);

  const { data, isFetching } = isSearching ? found : category;
  const plants = data?.data;
  const { page = 0, pageCount = 0 } = category.data?.meta?.pagination ?? {};
  return {
    plants,
    /** Tells one search's plants from another's, and all of them from the category. */
    shown: found.data?.data.map((plant) => plant.id).join() ?? '',
    isLoading: isFetching && !plants?.length,
    isNothingFound: found.currentData?.data.length === 0,
    hasMore: !isSearching && page < pageCount,
    loadMore: isSearching ? undefined : () => loadNextPage(categoryId),
  };
}
