import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FeaturedPlant } from '@/features/home/schemas';
import type { PlantSearchResult } from './schemas';

const MAX_RECENT_SEARCHES = 5;

type SearchState = {
  recentSearches: PlantSearchResult[];
  /** Picked for the screen that opened the search. */
  selectedPlant: PlantSearchResult | FeaturedPlant | null;
};

const initialState: SearchState = { recentSearches: [], selectedPlant: null };

const searchSlice = createSlice({
  name: 'search',
  initialState,
  reducers: {
    addRecentSearches(state, { payload }: PayloadAction<PlantSearchResult>) {
      const others = state.recentSearches.filter((plant) => plant.id !== payload.id);
      state.recentSearches = [payload, ...others].slice(0, MAX_RECENT_SEARCHES);
    },
    setSelectedPlant(state, { payload }: PayloadAction<SearchState['selectedPlant']>) {
      state.selectedPlant = payload;
    },
  },
  selectors: {
    selectRecentSearches: (state) => state,
    selectSelectedPlant: (state) => state.selectedPlant,
  },
});

export const { addRecentSearches, setSelectedPlant } = searchSlice.actions;
export const { selectRecentSearches, selectSelectedPlant } = searchSlice.selectors;
export const searchReducer = searchSlice.reducer;
