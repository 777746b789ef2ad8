import { api } from '@/core/api';
import { validatedBy } from '@/core/validated-by';
import { type UserDeleteResponse, UserDeleteResponseScheme } from './schemas';

export const accountAPI = api.injectEndpoints({
  endpoints: (build) => ({
    deleteAccount: build.query<UserDeleteResponse, void>({
      query: () => ({
        url: '/user/delete',
        method: 'DELETE',
        responseHandler: validatedBy(UserDeleteResponseScheme),
      }),
      keepUnusedDataFor: 0,
    }),
  }),
});
