import { api } from '@/core/api';
import type { ResponseEnvelope } from '@/core/schemas';
import { lng } from '@/core/translations';
import { validatedBy } from '@/core/validated-by';
import {
  type Article,
  type FeaturedPlant,
  GetFeaturedPlantsResponseScheme,
  GetSuggestionResponseScheme,
} from './schemas';
import { setFeaturedPlants, setSuggestions } from './slice';

/** The slice, not the cache, keeps what these bring. */
export const homeAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getFeaturedPlants: build.query<ResponseEnvelope<FeaturedPlant[]>, void>({
      query: () => ({
        url: `/plants?featured=true&page=1&pageSize=20&sort=id&locale=${lng}`,
        responseHandler: validatedBy(GetFeaturedPlantsResponseScheme),
      }),
      keepUnusedDataFor: 0,
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        try {
          const { data } = await queryFulfilled;
          dispatch(setFeaturedPlants(data.data));
        } catch (error) {
          console.error('Error on fetching featured plants data', error);
        }
      },
    }),
    getSuggestions: build.query<ResponseEnvelope<Article[]>, void>({
      query: () => ({
        url: `/articles?pageSize=20&page=1&locale=${lng}`,
        responseHandler: validatedBy(GetSuggestionResponseScheme),
      }),
      keepUnusedDataFor: 0,
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        try {
          const { data } = await queryFulfilled;
          dispatch(setSuggestions(data.data));
        } catch (error) {
          console.error('Error on fetching suggestions data', error);
        }
      },
    }),
  }),
});
