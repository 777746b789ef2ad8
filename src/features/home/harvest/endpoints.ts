import type { z } from 'zod';
import { api } from '@/core/api';
import { validatedBy } from '@/core/validated-by';
import { keptInSlice } from '../kept-in-slice';
import {
  GetAllHomeHarvestPlantsResponseSchema,
  GetHomeHarvestPlantDetailResponseSchema,
  type HomeHarvestPlantDetail,
} from './schemas';
import { setHarvestPlants } from './slice';

export const harvestAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getAllHomeHarvestPlants: build.query<z.infer<typeof GetAllHomeHarvestPlantsResponseSchema>, void>({
      query: () => ({
        url: '/home-harvest-plants',
        responseHandler: validatedBy(GetAllHomeHarvestPlantsResponseSchema),
      }),
      ...keptInSlice(setHarvestPlants, 'all home harvest plants'),
    }),
    getHomeHarvestPlantDetail: build.query<HomeHarvestPlantDetail, string>({
      query: (id) => ({
        url: `/home-harvest-plants/${encodeURIComponent(id)}`,
        responseHandler: validatedBy(GetHomeHarvestPlantDetailResponseSchema),
      }),
      transformResponse: ({ data }: z.infer<typeof GetHomeHarvestPlantDetailResponseSchema>) => data,
      keepUnusedDataFor: 0,
    }),
  }),
});

export const { useLazyGetAllHomeHarvestPlantsQuery, useLazyGetHomeHarvestPlantDetailQuery } = harvestAPI;
