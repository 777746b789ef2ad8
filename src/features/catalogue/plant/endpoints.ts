/*
 * Adds the query for one plant's detail to the shared API. A reply is checked against the scheme,
 * turned into the content that the screens read, and copied into the plant detail slice once the
 * query has succeeded.
 */
import { api } from '@/core/api';
import { validatedBy } from '@/core/validated-by';
import { GetPlantDetailResponseScheme, type PlantDetailContent, type PlantDetailResponse } from './schemas';
import { setPlantDetail } from './slice';
import { toPlantDetailContent } from './to-plant-detail-content';

export const plantDetailAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getPlantDetail: build.query<PlantDetailContent, string>({
      // Encoding keeps an id to one segment of the path: a/b goes out as a%2Fb.
      query: (id) => ({
        url: `/plants/${encodeURIComponent(id)}`,
        responseHandler: validatedBy(GetPlantDetailResponseScheme),
      }),
      transformResponse: ({ data }: { data: PlantDetailResponse }) => toPlantDetailContent(data),
      // A plant opened again shows what the server says now, the user's own copy of it included.
      keepUnusedDataFor: 0,
      providesTags: (_result, _error, id) => [{ type: 'PlantDetail', id }],
      async onQueryStarted(_id, { dispatch, queryFulfilled }) {
        // queryFulfilled rejects when the request fails; nothing is dispatched then, and the slice
        // keeps what it held.
        try {
          const { data } = await queryFulfilled;
          dispatch(setPlantDetail(data));
        } catch (error) {
          console.error('Error on fetching plant detail', error);
        }
      },
    }),
  }),
});

export const { useLazyGetPlantDetailQuery } = plantDetailAPI;
