/*
 * Keeps the plant that the water calculator is about and the answers given so far. Each step sends
 * its part of the answers, which is merged into the rest until a reset or another plant clears
 * them. Plants arrive from search, from the home page or from the catalogue in different shapes,
 * and are cut down to one small shape before they are stored.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PlantDetailContent } from '@/features/catalogue/plant/schemas';
import type { PlantSearchResult } from '@/features/catalogue/search/schemas';
import type { FeaturedPlant } from '@/features/home/schemas';

/** The answers of the steps. */
export type CalculationInfo = {
  /**
   * The fields are optional because the steps fill them in one after the other; the request needs
   * all but `isMetric`.
   */
  isIndoor?: boolean;
  humidity?: number;
  /** In the unit that the user chose. */
  temperature?: number;
  isMetric?: boolean;
  /** In the temperature's system: the server is told of no unit, and takes both numbers for one system. */
  potDiameter?: number;
};

export type WaterCalculatorPlant = {
  id: number;
  name: string;
  botanicalName: string;
  thumbnail: { url: string };
};

/**
 * Has `images` instead of a `thumbnail`, which is how the reducer below tells it from the other
 * two.
 */
type CataloguePlant = Pick<PlantDetailContent, 'id' | 'name' | 'botanicalName' | 'images'>;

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
      { payload }: PayloadAction<PlantSearchResult | FeaturedPlant | CataloguePlant>,
    ) {
      const { id, name, botanicalName } = payload;
      // Another plant, another calculation.
      if (id !== state.selectedPlant?.id) state.calculationInfo = null;
      // `in` asks whether the key is there, not whether it has a value: a plant with an empty
      // thumbnail still takes the first branch. Like an empty list of images, it ends without an
      // address, which is stored as an empty string.
      const url = 'thumbnail' in payload ? payload.thumbnail?.formats?.thumbnail?.url : payload.images[0];
      state.selectedPlant = { id, name, botanicalName, thumbnail: { url: url ?? '' } };
    },
    setCalculationInfo(state, { payload }: PayloadAction<CalculationInfo | null>) {
      // Spreading null adds nothing, so the first answer needs no special case: { humidity: 40 }
      // and then { isIndoor: true } gives both. A null payload changes nothing; clearing is left
      // to `resetCalculationInfo`.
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
