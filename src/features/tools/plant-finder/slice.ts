/*
 * Holds the plant finder's part of the store: the tags on offer, the chosen filters, the plants
 * found and a flag about the results. Filters are merged in key by key, and taking away a key's
 * last value leaves the key with null. Whoever reads the filters must therefore take null for
 * nothing chosen; a full reset is what drops the keys.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PlantFinderResult, Tag } from './schemas';

/** One value, several, or none any more. Keys keep the order in which they were first chosen. */
export type FilterMap = Record<string, string | string[] | null>;

type PlantFinderState = {
  tags: Tag[];
  results: PlantFinderResult[];
  selectedFilters: FilterMap;
  isFirstSeenResults: boolean;
};

const initialState: PlantFinderState = {
  tags: [],
  results: [],
  selectedFilters: {},
  isFirstSeenResults: false,
};

const plantFinderSlice = createSlice({
  name: 'plantFinder',
  initialState,
  reducers: {
    setTags(state, { payload }: PayloadAction<Tag[]>) {
      state.tags = payload;
    },
    setSelectedFilters(state, { payload }: PayloadAction<FilterMap>) {
      // A key in the payload has its whole value replaced, lists included, while the other keys
      // stay: { light: 'sun' } and then { size: 'small' } leaves both. A key that is already there
      // keeps its place.
      Object.assign(state.selectedFilters, payload);
    },
    resetSelectedFilters(state) {
      state.selectedFilters = {};
    },
    setPlantFinderResults(state, { payload }: PayloadAction<PlantFinderResult[]>) {
      state.results = payload;
    },
    resetPlantFinderResults(state) {
      state.results = [];
    },
    setIsFirstSeenResults(state, { payload }: PayloadAction<boolean>) {
      state.isFirstSeenResults = payload;
    },
    findAndRemoveFilter(
      { selectedFilters },
      { payload: { key, value } }: PayloadAction<{ key: string; value: string }>,
    ) {
      const chosen = selectedFilters[key];
      // A bare string is the key's one value, so removing it leaves nothing, just as for a key
      // that is not there.
      const rest = Array.isArray(chosen) ? chosen.filter((one) => one !== value) : [];
      // ['3', '7'] without '3' is stored as ['7']; without '7' as well, it is null and not an
      // empty list.
      selectedFilters[key] = rest.length > 0 ? rest : null;
    },
  },
  selectors: {
    selectTags: (state) => state.tags,
    selectResults: (state) => state.results,
    selectSelectedFilters: (state) => state.selectedFilters,
    selectIsFirstSeenResults: (state) => state.isFirstSeenResults,
    // With no keys at all, every() is true, so the state after a reset counts as empty too.
    selectIsFiltersEmpty: (state) =>
      Object.values(state.selectedFilters).every((value) => value === null || value.length === 0),
  },
});

export const {
  setTags,
  setSelectedFilters,
  resetSelectedFilters,
  setPlantFinderResults,
  resetPlantFinderResults,
  setIsFirstSeenResults,
  findAndRemoveFilter,
} = plantFinderSlice.actions;
export const {
  selectTags,
  selectResults,
  selectSelectedFilters,
  selectIsFirstSeenResults,
  selectIsFiltersEmpty,
} = plantFinderSlice.selectors;
export const plantFinderReducer = plantFinderSlice.reducer;
