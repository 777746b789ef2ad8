import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PlantDetailContent } from '@/features/catalogue/plant/schemas';
import type { PlantSearchResult } from '@/features/catalogue/search/schemas';
import type { FeaturedPlant } from '@/features/home/schemas';

/** The answers of the steps, each in the unit that the user chose there. */
export type CalculationInfo = {
  isIndoor?: boolean;
  humidity?: number;
  temperature?: number;
  potDiameter?: number;
};

export type WaterCalculatorPlant = {
  id: number;
  name: string;
  botanicalName: string;
  thumbnail: { url: string };
};

type WaterCalculatorState = {
  calculationInfo: CalculationInfo | null;
  selectedPlant: WaterCalculatorPlant | null;
};

const initialState: WaterCalculatorState = { calculationInfo: null, selectedPlant: null };

const waterCalculatorSlice = createSlice({
  name: 'water-calculator',
  reducerPath: 'waterCalculator',
  initialState,
  reducers: {
    setWaterCalculatorPlant(
      state,
      { payload }: PayloadAction<PlantSearchResult | FeaturedPlant | PlantDetailContent>,
    ) {
      const { id, name, botanicalName } = payload;
      const url = 'thumbnail' in payload ? payload.thumbnail?.formats?.thumbnail?.url : payload.images[0];
      state.selectedPlant = { id, name, botanicalName, thumbnail: { url: url ?? '' } };
    },
    setCalculationInfo(state, { payload }: PayloadAction<CalculationInfo | null>) {
      if (payload) state.calculationInfo = { ...state.calculationInfo, ...payload };
    },
    resetCalculationInfo(state) {
      state.calculationInfo = null;
    },
  },
  selectors: { selectWaterCalculator: (state) => state },
});

export const { setWaterCalculatorPlant, setCalculationInfo, resetCalculationInfo } =
  waterCalculatorSlice.actions;
export const { selectWaterCalculator } = waterCalculatorSlice.selectors;
export const waterCalculatorReducer = waterCalculatorSlice.reducer;
