import { api } from '@/core/api';
import type { ResponseEnvelope } from '@/core/schemas';
import { lng } from '@/core/translations';
import { validatedBy } from '@/core/validated-by';
import { type Article, GetSuggestionResponseScheme } from './schemas';
import { setSuggestions } from './slice';

export const homeAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getSuggestions: build.query<ResponseEnvelope<Article[]>, void>({
      query: () => ({
        url: `/articles?pageSize=20&page=1&locale=${lng}`,
        responseHandler: validatedBy(GetSuggestionResponseScheme),
      }),
      // The slice is the lasting copy.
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
