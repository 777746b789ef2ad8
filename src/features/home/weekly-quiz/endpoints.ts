/*
 * Adds the weekly quiz query to the shared API, asking in the current language and validating the
 * response.
 */
import { api } from '@/core/api';
import type { ResponseEnvelope } from '@/core/schemas';
import { lng } from '@/core/translations';
import { validatedBy } from '@/core/validated-by';
import { keptInSlice } from '../kept-in-slice';
import { GetWeeklyQuizResponseSchema, type WeeklyQuiz } from './schemas';
import { setWeeklyQuiz } from './slice';

export const weeklyQuizAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getWeeklyQuiz: build.query<ResponseEnvelope<WeeklyQuiz[]>, void>({
      // The server sends a list, of which the slice gets the first quiz, or null when it is empty.
      query: () => ({
        url: `/quizzes?locale=${lng}`,
        responseHandler: validatedBy(GetWeeklyQuizResponseSchema),
      }),
      ...keptInSlice((quizzes: WeeklyQuiz[]) => setWeeklyQuiz(quizzes[0] ?? null), 'weekly quiz data'),
    }),
  }),
});
