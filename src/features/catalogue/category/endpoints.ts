import { api } from '@/core/api';
import { dispatch, getState } from '@/core/app-store';
import { lng } from '@/core/translations';
import { validatedBy } from '@/core/validated-by';
import { type CategoryPlantResult, type CategoryPlants, GetSearchResponseScheme } from './schemas';

const responseHandler = validatedBy(GetSearchResponseScheme);

/** The catalogue may grow while somebody leafs through it; then a page begins with plants of the one before. */
const eachOnce = (plants: CategoryPlantResult[]) => [
  ...new Map(plants.map((plant) => [plant.id, plant])).values(),
];

export const categoryAPI = api.injectEndpoints({
  endpoints: (build) => ({
    /** All pages of a category gather in one cache entry. */
    getPlantsByCategory: build.query<CategoryPlants, { categoryId: string; page: number }>({
      query: ({ categoryId, page }) => ({
        url: `/plants?category=${encodeURIComponent(categoryId)}&page=${page}&pageSize=20&sort=name&locale=${lng}`,
        responseHandler,
      }),
      serializeQueryArgs: ({ queryArgs: { categoryId } }) => ({ categoryId }),
      merge: (entry, answer, { arg }) =>
        arg.page === 1 ? answer : { ...answer, data: eachOnce([...entry.data, ...answer.data]) },
      forceRefetch: ({ currentArg, previousArg }) => currentArg?.page !== previousArg?.page,
    }),
    getCategorySearch: build.query<CategoryPlants, { searchQuery: string; categoryId: string }>({
      query: ({ searchQuery, categoryId }) => ({
        url: `/search?plantName=${encodeURIComponent(searchQuery)}&locale=${lng}&category=${encodeURIComponent(categoryId)}`,
        responseHandler,
      }),
      keepUnusedDataFor: 0,
    }),
  }),
});

export const { useGetPlantsByCategoryQuery, useLazyGetCategorySearchQuery } = categoryAPI;

/**
 * Asks for what follows the plants at hand; after a failure, for the same page again. It goes by the cache entry, which
 * knows of a request at once: however often a fast scroll calls this, no page is left out.
 */
export function loadNextPage(categoryId: string) {
  const { getPlantsByCategory } = categoryAPI.endpoints;
  const entry = getPlantsByCategory.select({ categoryId, page: 1 })(getState());
  if (entry.isLoading || !entry.data) return;

  const page = entry.isError ? entry.originalArgs.page : entry.originalArgs.page + 1;
  if (page > (entry.data.meta?.pagination.pageCount ?? 0)) return;
  void dispatch(getPlantsByCategory.initiate({ categoryId, page }, { subscribe: false, forceRefetch: true }));
}
