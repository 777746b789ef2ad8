/*
 * Adds the request for the catalogue of plant problems to the shared api and copies its answer
 * into the slice, where the screens read it.
 */
import { api } from '@/core/api';
import { validatedBy } from '@/core/validated-by';
import { type Diagnosis, GetDiseaseResponseScheme } from './schemas';
import { setDiagnoses } from './slice';

export const diagnoseAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getDiagnoses: build.query<{ success: boolean; time: string; data: Diagnosis[] }, void>({
      query: () => ({ url: '/diagnoses', responseHandler: validatedBy(GetDiseaseResponseScheme) }),
      keepUnusedDataFor: 0,
      // Runs when a request starts and waits for its outcome.
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        try {
          const { data } = await queryFulfilled;
          // Reached after success alone; a failed request is logged and leaves the stored
          // catalogue as it was.
          dispatch(setDiagnoses(data.data));
        } catch (error) {
          console.error('Error on fetching diagnoses data', error);
        }
      },
    }),
  }),
});

export const { useLazyGetDiagnosesQuery } = diagnoseAPI;
