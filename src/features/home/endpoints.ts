/*
 * Adds home's requests to the shared API. Each answer is checked against its schema as it is read,
 * and keptInSlice joins the request to the action that stores it, so screens such as ArticleDetail
 * can read a slice and need no request of their own. Two answers are reworked on the way: trending
 * plants are sorted and cut, and the weather gets the name of its place.
 */
import { api } from '@/core/api';
import type { ResponseEnvelope } from '@/core/schemas';
import { lng } from '@/core/translations';
import { validatedBy } from '@/core/validated-by';
import { type Coordinates, reverseGeocode } from '@/platform/location';
import { type GardeningTip, GetGardeningTipsResponseSchema } from './garden-tips/schemas';
import { setGardeningTips } from './garden-tips/slice';
import { keptInSlice } from './kept-in-slice';
import {
  type Article,
  type Category,
  type FeaturedPlant,
  GetCategoryResponseScheme,
  GetFeaturedPlantsResponseScheme,
  GetSuggestionResponseScheme,
  GetTrendingPlantsResponseScheme,
  GetWeatherResponseScheme,
  type TrendingPlant,
  type Weather,
} from './schemas';
import {
  setCategories,
  setFeaturedPlants,
  setSuggestions,
  setTrendingPlants,
  setWeatherByCity,
} from './slice';
import { describeWeather } from './weather/describe-weather';

/**
 * Sorts a copy, because sort works in place and would change the answer itself. Equal counts keep
 * the server's order, and a list shorter than ten stays whole. Counts of 1, 5 and 9 come out as 9,
 * 5 and 1.
 */
const mostIdentified = (plants: TrendingPlant[]) =>
  [...plants].sort((one, other) => other.identifyCount - one.identifyCount).slice(0, 10);

/**
 * Returns a promise of the action, where the other requests give keptInSlice an action at once;
 * finding the name of the place takes a call of its own.
 */
async function withCity(weather: Weather, coordinates: Coordinates) {
  const address = await reverseGeocode(coordinates);
  // With || an empty name counts as missing too: the region steps in for the city, and null stands
  // for a place without either.
  const city = address?.city || address?.region || null;
  // The time is taken after the place has been looked up, so it is a little later than the
  // server's answer.
  return setWeatherByCity({ ...describeWeather(weather), city, arrivedAt: Date.now() });
}

/**
 * The endpoints join the one api object and share its cache. They exist only once this module has
 * been imported.
 */
export const homeAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getFeaturedPlants: build.query<ResponseEnvelope<FeaturedPlant[]>, void>({
      // One page of twenty is asked for and no other, so further featured plants are not fetched
      // here.
      query: () => ({
        url: `/plants?featured=true&page=1&pageSize=20&sort=id&locale=${lng}`,
        responseHandler: validatedBy(GetFeaturedPlantsResponseScheme),
      }),
      ...keptInSlice(setFeaturedPlants, 'featured plants data'),
    }),
    getTrendingPlants: build.query<ResponseEnvelope<TrendingPlant[]>, void>({
      // The address sets no limit; mostIdentified makes the cut. Through the tag, another endpoint
      // can mark this list as out of date.
      query: () => ({
        url: `/plants/trending?locale=${lng}`,
        responseHandler: validatedBy(GetTrendingPlantsResponseScheme),
      }),
      providesTags: ['TrendingPlants'],
      ...keptInSlice(
        (plants: TrendingPlant[]) => setTrendingPlants(mostIdentified(plants)),
        'trending plants data',
      ),
    }),
    getCategory: build.query<ResponseEnvelope<Category[]>, void>({
      // The order comes from the server, by rank, and is not changed here.
      query: () => ({
        url: `/categories?pageSize=20&page=1&sort=rank&locale=${lng}`,
        responseHandler: validatedBy(GetCategoryResponseScheme),
      }),
      ...keptInSlice(setCategories, 'categories data'),
    }),
    getSuggestions: build.query<ResponseEnvelope<Article[]>, void>({
      query: () => ({
        url: `/articles?pageSize=20&page=1&locale=${lng}`,
        responseHandler: validatedBy(GetSuggestionResponseScheme),
      }),
      ...keptInSlice(setSuggestions, 'suggestions data'),
    }),
    getWeatherByCity: build.query<ResponseEnvelope<Weather>, Coordinates>({
      // Two decimals name a place to a kilometre. The address also goes to analytics, which need not know the house.
      query: ({ latitude, longitude }) => ({
        url: `/weather?latitude=${latitude.toFixed(2)}&longitude=${longitude.toFixed(2)}`,
        responseHandler: validatedBy(GetWeatherResponseScheme),
      }),
      // One entry for all places: a failed request is made again, and must not bring a former place's weather.
      serializeQueryArgs: ({ endpointName }) => endpointName,
      ...keptInSlice(withCity, 'weather by city data'),
    }),
    getTips: build.query<ResponseEnvelope<GardeningTip[]>, void>({
      // Asks for the tips without pages: the strip on home and the full list both draw on this one
      // answer.
      query: () => ({
        url: `/tips?locale=${lng}`,
        responseHandler: validatedBy(GetGardeningTipsResponseSchema),
      }),
      ...keptInSlice(setGardeningTips, 'gardening tips data'),
    }),
  }),
});

/**
 * The lazy hook sends nothing until it is given coordinates, so a screen can find those first.
 */
export const { useLazyGetWeatherByCityQuery } = homeAPI;
