/*
 * Adds the request for harvest plants to the shared API and stores the checked answer in the
 * harvest slice, from which the section on home reads.
 */
import type { z } from 'zod';
import { api } from '@/core/api';
import { validatedBy } from '@/core/validated-by';
import { keptInSlice } from '../kept-in-slice';
import { GetAllHomeHarvestPlantsResponseSchema } from './schemas';
import { setHarvestPlants } from './slice';

/**
 * Takes no argument: the plants come in one answer, and home sorts them into categories itself.
 */
export const harvestAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getAllHomeHarvestPlants: build.query<z.infer<typeof GetAllHomeHarvestPlantsResponseSchema>, void>({
      query: () => ({
        url: '/home-harvest-plants',
        responseHandler: validatedBy(GetAllHomeHarvestPlantsResponseSchema),
      }),
      ...keptInSlice(setHarvestPlants, 'all home harvest plants'),
    }),
  }),
});

/**
 * Nothing is sent until the hook's trigger is called.
 */
export const { useLazyGetAllHomeHarvestPlantsQuery } = harvestAPI;
