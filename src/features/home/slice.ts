/*
 * Holds what the home screen shows, each part replaced as a whole by its own action. Components
 * read it through `selectHome`, which hands out the entire state, so its result changes whenever
 * one of the parts does.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Article, Category, FeaturedPlant, TrendingPlant, WeatherByCity } from './schemas';

type HomeState = {
  /** The featured plants; those identified most often are in `trendingPlants`. */
  trending: FeaturedPlant[];
  categories: Category[];
  suggestions: Article[];
  weatherByCity: WeatherByCity | null;
  trendingPlants: TrendingPlant[];
};

/**
 * Empty lists let components map over them before anything has arrived; the weather has no empty
 * form and starts as null.
 */
const initialState: HomeState = {
  trending: [],
  categories: [],
  suggestions: [],
  weatherByCity: null,
  trendingPlants: [],
};

const homeSlice = createSlice({
  name: 'home',
  initialState,
  reducers: {
    // Fills `trending`, not `trendingPlants`, which belongs to `setTrendingPlants`.
    setFeaturedPlants(state, { payload }: PayloadAction<FeaturedPlant[]>) {
      state.trending = payload;
    },
    setCategories(state, { payload }: PayloadAction<Category[]>) {
      state.categories = payload;
    },
    setSuggestions(state, { payload }: PayloadAction<Article[]>) {
      state.suggestions = payload;
    },
    setWeatherByCity(state, { payload }: PayloadAction<WeatherByCity>) {
      state.weatherByCity = payload;
    },
    setTrendingPlants(state, { payload }: PayloadAction<TrendingPlant[]>) {
      state.trendingPlants = payload;
    },
  },
  selectors: { selectHome: (state) => state },
});

export const { setFeaturedPlants, setCategories, setSuggestions, setWeatherByCity, setTrendingPlants } =
  homeSlice.actions;
/**
 * Takes the root state and looks under the slice's name, so the reducer must be mounted as `home`.
 */
export const { selectHome } = homeSlice.selectors;
export const homeReducer = homeSlice.reducer;
