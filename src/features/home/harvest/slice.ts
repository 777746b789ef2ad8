import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { HomeHarvestPlant } from './schemas';

const harvestSlice = createSlice({
  name: 'harvest',
  initialState: { harvestPlants: [] as HomeHarvestPlant[] },
  reducers: {
    setHarvestPlants(state, { payload }: PayloadAction<HomeHarvestPlant[]>) {
      state.harvestPlants = payload;
    },
  },
  selectors: {
    selectHarvest: (state) => state,
    selectHarvestPlants: (state) => state.harvestPlants,
  },
});

export const { setHarvestPlants } = harvestSlice.actions;
export const { selectHarvest, selectHarvestPlants } = harvestSlice.selectors;
export const harvestReducer = harvestSlice.reducer;
