import { api } from '@/core/api';
import { identify } from './request/identify';
import type { IdentificationRequest } from './request/run';
import type { IdentificationAnswer } from './schemas';

export const identificationAPI = api.injectEndpoints({
  endpoints: (build) => ({
    postIdentification: build.mutation<IdentificationAnswer, IdentificationRequest>({
      queryFn: (request, _api, _options, baseQuery) => identify(request, baseQuery),
      extraOptions: { onlyAsks: true },
      invalidatesTags: ['SnapHistory', 'Credits', 'GetMyGardenReminderSummary', 'TrendingPlants'],
    }),
  }),
});

export const { usePostIdentificationMutation } = identificationAPI;
