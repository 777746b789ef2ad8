/*
 * Fetches one harvest plant by id, passes the answer through its schema and then unwraps it, so
 * callers get the plant itself without the envelope.
 */
import type { z } from 'zod';
import { api } from '@/core/api';
import { validatedBy } from '@/core/validated-by';
import { GetHomeHarvestPlantDetailResponseSchema, type HomeHarvestPlantDetail } from './schemas';

const harvestDetailAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getHomeHarvestPlantDetail: build.query<HomeHarvestPlantDetail, string>({
      // Encoded, an id such as a/b stays one path segment, a%2Fb.
      query: (id) => ({
        url: `/home-harvest-plants/${encodeURIComponent(id)}`,
        responseHandler: validatedBy(GetHomeHarvestPlantDetailResponseSchema),
      }),
      transformResponse: ({ data }: z.infer<typeof GetHomeHarvestPlantDetailResponseSchema>) => data,
      keepUnusedDataFor: 0,
    }),
  }),
});

export const { useLazyGetHomeHarvestPlantDetailQuery } = harvestDetailAPI;
