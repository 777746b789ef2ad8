import { type Prefetch, prefetch, prefetchOf } from '@/core/prefetch';
import { getLocationPermission, getPosition } from '@/platform/location';
import { homeAPI } from './endpoints';
import { harvestAPI } from './harvest/endpoints';
import { weeklyQuizAPI } from './weekly-quiz/endpoints';

const { getFeaturedPlants, getTrendingPlants, getCategory, getSuggestions, getTips, getWeatherByCity } =
  homeAPI.endpoints;

export const prefetchFeaturedPlants = prefetchOf(getFeaturedPlants);
export const prefetchTrendingPlants = prefetchOf(getTrendingPlants);
export const prefetchCategories = prefetchOf(getCategory);
export const prefetchSuggestions = prefetchOf(getSuggestions);
export const prefetchHarvestPlants = prefetchOf(harvestAPI.endpoints.getAllHomeHarvestPlants);
export const prefetchTips = prefetchOf(getTips);
export const prefetchWeeklyQuiz = prefetchOf(weeklyQuizAPI.endpoints.getWeeklyQuiz);

/**
 * Start-up is no moment to ask for a permission: whoever hasn't given it gets no weather from here. Nor is the user
 * told when it fails: only home's header lacks it.
 */
export const prefetchLocalWeather: Prefetch = async () => {
  try {
    if (!(await getLocationPermission()).granted) return;
    const { coords } = await getPosition();
    const { latitude, longitude } = coords;
    prefetch(getWeatherByCity, { latitude, longitude });
  } catch {
    // Home tries again.
  }
};
