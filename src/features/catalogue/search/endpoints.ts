import { api } from '@/core/api';
import { lng } from '@/core/translations';
import { validatedBy } from '@/core/validated-by';
import { GetSearchResponseScheme, type PlantSearchResult } from './schemas';

const searchAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getSearch: build.query<{ success: boolean; time: string; data: PlantSearchResult[] }, string>({
      query: (text) => ({
        url: `/search?plantName=${encodeURIComponent(text)}&locale=${lng}`,
        responseHandler: validatedBy(GetSearchResponseScheme),
      }),
      keepUnusedDataFor: 0,
    }),
  }),
});

export const { useLazyGetSearchQuery } = searchAPI;
