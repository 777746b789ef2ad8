import { api } from '@/core/api';
import { customQueryError } from '@/core/query-errors';
import type { ResponseEnvelope } from '@/core/schemas';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { MyGardenErrorCodes } from './constants';
import {
  type CreateGardenPlantRequest,
  CreateGardenPlantRequestScheme,
  CreateGardenPlantResponseScheme,
  type GardenPlant,
  GetGardenPlantsResponseScheme,
} from './schemas';
import { setAllGardenPlants } from './slice';

const { GARDEN_GROUP_SAVE_LIMIT_REACHED } = MyGardenErrorCodes;

export const myGardenAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getGardenPlants: build.query<ResponseEnvelope<GardenPlant[]>, void>({
      query: () => '/my-garden/plant',
      transformResponse: (body) => GetGardenPlantsResponseScheme.parse(body),
      providesTags: ['AllGardenPlants'],
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        try {
          const { data } = await queryFulfilled;
          dispatch(setAllGardenPlants(data.data));
        } catch (error) {
          console.error('Error on fetching garden plants data', error);
        }
      },
    }),
    addPlantToGroup: build.mutation<{ success: boolean; time: string }, CreateGardenPlantRequest>({
      async queryFn(plant, _api, _options, request) {
        const { data, error } = await request({
          url: '/my-garden/plant',
          method: 'POST',
          body: CreateGardenPlantRequestScheme.parse(plant),
        });
        if (!error) return { data: CreateGardenPlantResponseScheme.parse(data) };
        const body = 'data' in error ? error.data : undefined;
        if ((body as { data?: unknown } | null | undefined)?.data !== GARDEN_GROUP_SAVE_LIMIT_REACHED) {
          return { error };
        }
        showToast({ message: t('myGarden:maxPlantCount'), variant: 'error' });
        return { error: customQueryError('Garden save limit reached', GARDEN_GROUP_SAVE_LIMIT_REACHED) };
      },
      invalidatesTags: ['AllGardenPlants', 'PlantDetail', 'GetGardenGroups', 'Reminders'],
    }),
  }),
});

export const { useAddPlantToGroupMutation } = myGardenAPI;
