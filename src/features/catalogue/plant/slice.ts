import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { accountChanged } from '@/core/identity/account-change';
import { PlantDetailPage } from '../constants';
import type { PlantDetailContent } from './schemas';

type PlantDetailState = {
  selectedPage: PlantDetailPage;
  isPlantOnGarden: boolean;
  /** The record last fetched, or that of the garden plant last looked at, whoever identified it. */
  plantDetail: PlantDetailContent | null;
  scrollEnabled: boolean;
};

const initialState: PlantDetailState = {
  selectedPage: PlantDetailPage.PLANT_INFO,
  isPlantOnGarden: false,
  plantDetail: null,
  scrollEnabled: true,
};

export const plantDetailSlice = createSlice({
  name: 'plantDetail',
  initialState,
  reducers: {
    setSelectedPage(state, { payload }: PayloadAction<PlantDetailPage>) {
      state.selectedPage = payload;
    },
    setIsPlantOnGarden(state, { payload }: PayloadAction<boolean>) {
      state.isPlantOnGarden = payload;
    },
    setPlantDetail(state, { payload }: PayloadAction<PlantDetailContent>) {
      state.plantDetail = payload;
    },
    setScrollEnabled(state, { payload }: PayloadAction<boolean>) {
      state.scrollEnabled = payload;
    },
  },
  // Whether a plant is in the garden depends on whose garden it is.
  extraReducers: (builder) => builder.addCase(accountChanged, () => initialState),
  selectors: { selectPlantDetail: (state) => state },
});

export const { setSelectedPage, setIsPlantOnGarden, setPlantDetail, setScrollEnabled } =
  plantDetailSlice.actions;
export const { selectPlantDetail } = plantDetailSlice.selectors;
export const plantDetailReducer = plantDetailSlice.reducer;
