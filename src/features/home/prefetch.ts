import { type Prefetch, prefetch } from '@/core/prefetch';
import { getLocationPermission, getPosition } from '@/platform/location';
import { homeAPI } from './endpoints';
import { harvestAPI } from './harvest/endpoints';
import { weeklyQuizAPI } from './weekly-quiz/endpoints';

const { getFeaturedPlants, getTrendingPlants, getCategory, getSuggestions, getTips, getWeatherByCity } =
  homeAPI.endpoints;

export const prefetchFeaturedPlants: Prefetch = () => prefetch(getFeaturedPlants, undefined);
export const prefetchTrendingPlants: Prefetch = () => prefetch(getTrendingPlants, undefined);
export const prefetchCategories: Prefetch = () => prefetch(getCategory, undefined);
export const prefetchSuggestions: Prefetch = () => prefetch(getSuggestions, undefined);
export const prefetchHarvestPlants: Prefetch = () =>
  prefetch(harvestAPI.endpoints.getAllHomeHarvestPlants, undefined);
export const prefetchTips: Prefetch = () => prefetch(getTips, undefined);
export const prefetchWeeklyQuiz: Prefetch = () => prefetch(weeklyQuizAPI.endpoints.getWeeklyQuiz, undefined);

/** Start-up is no moment to ask for a permission: whoever hasn't given it gets no weather from here. */
export const prefetchLocalWeather: Prefetch = async () => {
  try {
    if (!(await getLocationPermission()).granted) return;
    const { coords } = await getPosition();
    prefetch(getWeatherByCity, { latitude: coords.latitude, longitude: coords.longitude });
  } catch {
    // Home tries again.
  }
};
