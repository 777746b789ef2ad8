import { api } from '@/core/api';
import { validatedBy } from '@/core/validated-by';
import { type UserDeleteResponse, UserDeleteResponseScheme } from './schemas';

export const accountAPI = api.injectEndpoints({
  endpoints: (build) => ({
    deleteAccount: build.query<UserDeleteResponse, string | undefined>({
      // The id gives each account a cache entry of its own: the answer to one says nothing of another.
      query: (_uid) => ({
        url: '/user/delete',
        method: 'DELETE',
        responseHandler: validatedBy(UserDeleteResponseScheme),
      }),
      keepUnusedDataFor: 0,
    }),
  }),
});
