import type { z } from 'zod';
import { api } from '@/core/api';
import { getState } from '@/core/app-store';
import { validatedBy } from '@/core/validated-by';
import { convertTo12HourFormat, convertTo24Hour } from './repeat-time';
import {
  type CompleteReminderRequest,
  CompleteReminderRequestScheme,
  CompleteReminderResponseScheme,
  GetReminderSummaryResponseScheme,
  ReminderResponseScheme,
  type RepeatTimeWithPeriod,
  type UpdateReminderRequest,
} from './schemas';
import { setReminders } from './slice';

type ReminderUpdate = Omit<UpdateReminderRequest, 'repeatTime'> & { repeatTime: RepeatTimeWithPeriod };

export const remindersAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getReminderSummary: build.query<z.infer<typeof GetReminderSummaryResponseScheme>, string>({
      query: (plantId) => ({
        url: `/my-garden/reminder/${encodeURIComponent(plantId)}/summary`,
        responseHandler: validatedBy(GetReminderSummaryResponseScheme),
      }),
      providesTags: (_result, _error, id) => [{ type: 'ReminderSummary', id }],
    }),
    completeReminder: build.mutation<z.infer<typeof CompleteReminderResponseScheme>, CompleteReminderRequest>(
      {
        query: (task) => ({
          url: '/my-garden/reminder/complete',
          method: 'POST',
          body: CompleteReminderRequestScheme.parse(task),
          responseHandler: validatedBy(CompleteReminderResponseScheme),
        }),
        invalidatesTags: (_result, _error, { plantId }) => [
          'Reminders',
          { type: 'ReminderSummary', id: plantId },
          'GetMyGardenReminderSummary',
        ],
      },
    ),
    updateReminder: build.mutation<z.infer<typeof ReminderResponseScheme>, ReminderUpdate>({
      query: ({ reminderId, repeatTime, ...reminder }) => ({
        url: `/my-garden/reminder/${encodeURIComponent(reminderId)}`,
        method: 'PUT',
        body: { ...reminder, repeatTime: convertTo24Hour(repeatTime) },
        responseHandler: validatedBy(ReminderResponseScheme),
      }),
      invalidatesTags: (_result, _error, { plantId }) => [{ type: 'ReminderSummary', id: plantId }],
      async onQueryStarted({ reminderId }, { dispatch, queryFulfilled }) {
        try {
          const { data } = (await queryFulfilled).data;
          const { hours, minutes } = data.repeatTime;
          const updated = { ...data, repeatTime: convertTo12HourFormat(hours, minutes) };
          const plants = getState().reminders.reminders.map((plant) => ({
            ...plant,
            reminders: plant.reminders.map((known) => (known._id === reminderId ? updated : known)),
          }));
          dispatch(setReminders(plants));
        } catch (error) {
          console.error('Error on updating reminder', error);
        }
      },
    }),
  }),
});

export const { useGetReminderSummaryQuery, useCompleteReminderMutation, useUpdateReminderMutation } =
  remindersAPI;
