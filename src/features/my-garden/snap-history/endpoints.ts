/*
 * Loads the identification history and deletes single entries of it. Each list that arrives is
 * copied into the history slice, from which the screen reads. A deletion invalidates the tag of
 * the list, so a list in use is fetched anew.
 */
import type { z } from 'zod';
import { api } from '@/core/api';
import { lng } from '@/core/translations';
import { validatedBy } from '@/core/validated-by';
import { GetSnapHistoryResponseSchema } from './schemas';
import { newestSnapsFirst, setSnapHistory } from './slice';

export const historyAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getSnapHistory: build.query<z.infer<typeof GetSnapHistoryResponseSchema>, void>({
      query: () => ({
        url: '/identify/history',
        params: { locale: lng },
        responseHandler: validatedBy(GetSnapHistoryResponseSchema),
      }),
      providesTags: ['SnapHistory'],
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        try {
          const { data } = await queryFulfilled;
          // Sorted here, because the reducer keeps the order that it is given.
          dispatch(setSnapHistory(newestSnapsFirst(data.data)));
        } catch (error) {
          // After a failure the slice keeps the entries it had.
          console.error('Error on fetching snap history data', error);
        }
      },
    }),
    deleteSnapHistoryItem: build.mutation<unknown, string>({
      // Encoding keeps an id with a slash within one path segment.
      query: (processId) => ({ url: `/identify/history/${encodeURIComponent(processId)}`, method: 'DELETE' }),
      invalidatesTags: ['SnapHistory'],
    }),
  }),
});

export const { useLazyGetSnapHistoryQuery, useDeleteSnapHistoryItemMutation } = historyAPI;
