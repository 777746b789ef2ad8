/*
 * Holds the gardening tips that the getTips request brings, for the strip, the list and the page
 * of a single tip.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GardeningTip } from './schemas';

/**
 * Actions carry the prefix gardeningTips, but the state is looked up under gardenTips, so the
 * reducer must be mounted under that key.
 */
const gardeningTipsSlice = createSlice({
  name: 'gardeningTips',
  reducerPath: 'gardenTips',
  initialState: { tips: [] as GardeningTip[] },
  reducers: {
    // Replaces the list rather than adding to it.
    setGardeningTips(state, { payload }: PayloadAction<GardeningTip[]>) {
      state.tips = payload;
    },
  },
  selectors: { selectGardeningTips: (state) => state },
});

export const { setGardeningTips } = gardeningTipsSlice.actions;
export const { selectGardeningTips } = gardeningTipsSlice.selectors;
export const gardeningTipsReducer = gardeningTipsSlice.reducer;
