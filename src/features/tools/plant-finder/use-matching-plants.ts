import { useEffect, useState } from 'react';
import { dispatch, getState } from '@/core/app-store';
import { useAppSelector } from '@/core/hooks';
import { plantFinderAPI, useGetPlantFinderQuery } from './endpoints';
import { selectIsFiltersEmpty, selectResults, selectSelectedFilters } from './slice';

/** What the chosen filters find. Whoever takes one away makes a new search. */
export function useMatchingPlants() {
  const plants = useAppSelector(selectResults);
  const filters = useAppSelector(selectSelectedFilters);
  const isEmpty = useAppSelector(selectIsFiltersEmpty);

  // The plants lie in the store, where only a request puts them. The loading page has just made the first one; an
  // answer that the cache still has for later filters would leave the plants of the filters before.
  const [first] = useState(() => ({
    filters,
    isAnswered: plantFinderAPI.endpoints.getPlantFinder.select(filters)(getState()).isSuccess,
  }));
  const { isFetching } = useGetPlantFinderQuery(filters, {
    skip: isEmpty,
    refetchOnMountOrArgChange: filters !== first.filters || !first.isAnswered,
  });

  // A search ends with its page: a late answer would put its plants under the filters of the next one.
  useEffect(
    () => () => dispatch(plantFinderAPI.util.getRunningQueryThunk('getPlantFinder', filters))?.abort(),
    [filters],
  );

  return { plants, isEmpty, isFetching };
}
