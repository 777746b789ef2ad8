/*
 * Fetches one mushroom by id and passes the answer through its schema; the envelope is kept, so
 * callers read the record from its data.
 */
import { api } from '@/core/api';
import { validatedBy } from '@/core/validated-by';
import { type GetMushroomDetailResponse, GetMushroomDetailResponseSchema } from './schemas';

const mushroomDetailAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getMushroomDetail: build.query<GetMushroomDetailResponse, string>({
      // Encoding keeps an id with a slash in one path segment.
      query: (id) => ({
        url: `/mushrooms/${encodeURIComponent(id)}`,
        responseHandler: validatedBy(GetMushroomDetailResponseSchema),
      }),
    }),
  }),
});

export const { useLazyGetMushroomDetailQuery } = mushroomDetailAPI;
