import type { z } from 'zod';
import { api } from '@/core/api';
import { dispatch, getState } from '@/core/app-store';
import { refreshAccount } from '@/core/identity/account-change';
import { hasFailed } from '@/core/query-errors';
import { validatedBy } from '@/core/validated-by';
import { auth } from '@/platform/identity';
import { syncStoredRemindersToCalendar } from './calendar/sync-stored-reminders';
import { findReminder, findRescheduled, removeReminder, storeReminder, toDeviceForm } from './reminder-list';
import { convertTo24Hour } from './repeat-time';
import {
  type CompleteReminderRequest,
  CompleteReminderRequestScheme,
  CompleteReminderResponseScheme,
  type CreateReminderRequest,
  GetReminderResponseScheme,
  GetReminderSummaryResponseScheme,
  type PlantRemindersWithPeriod,
  ReminderResponseScheme,
  type RepeatTimeWithPeriod,
  type UpdatedGetReminderResponseScheme,
  type UpdateReminderRequest,
} from './schemas';
import { setReminders } from './slice';

type ReminderResponse = z.infer<typeof ReminderResponseScheme>;
type WithDeviceTime<Request> = Omit<Request, 'repeatTime'> & { repeatTime: RepeatTimeWithPeriod };

/** Edits the stored list as it is now, which may be newer than when the change was sent. */
function changeReminders(change: (plants: PlantRemindersWithPeriod[]) => PlantRemindersWithPeriod[]) {
  dispatch(setReminders(change(getState().reminders.reminders)));
}

/** For a plant on its way out of the garden: its tasks would stand there without a name. */
export const forgetRemindersOfPlant = (id: string) =>
  changeReminders((plants) => plants.filter(({ plantId }) => plantId !== id));

/** Fetched when there is a calendar event to care for, not at the start. */
const getMirror = () => import('./calendar/mirror');

/** Lets follow what a change means for this device, if the one who made it is still signed in when it is confirmed. */
async function onceConfirmed<Data>(request: Promise<{ data: Data }>, follow: (data: Data) => Promise<void>) {
  const uid = auth.currentUser?.uid;
  const { data } = await request;
  // The server also refuses a change in an answer that looks like a success.
  if (hasFailed({ data })) throw data;
  if (auth.currentUser?.uid === uid) await follow(data);
  // The server may have moved what they had to the present account.
  else refreshAccount();
}

/** The server may have made a change whose answer was lost: its list tells. */
const listIfFailed = (_answer: unknown, error: unknown) => (error ? (['Reminders'] as const) : []);

const getChosenPlantName = () => getState().reminders.selectedPlantForTask?.name;

export const remindersAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getReminders: build.query<z.infer<typeof UpdatedGetReminderResponseScheme>, void>({
      async queryFn(_, _api, _options, request) {
        const { data, error, meta } = await request('/my-garden/reminder');
        if (error) return { error, meta };

        const list = GetReminderResponseScheme.parse(data);
        const plants = list.data.map(({ plantId, reminders }) => ({
          plantId,
          reminders: reminders.map(toDeviceForm),
        }));
        const rescheduled = findRescheduled(getState().reminders.reminders, plants);
        dispatch(setReminders(plants));
        syncStoredRemindersToCalendar(rescheduled).catch(() => {});
        return { data: { ...list, data: plants } };
      },
      extraOptions: { readsList: 'reminders' },
      providesTags: ['Reminders'],
      keepUnusedDataFor: 0,
    }),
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
    createReminder: build.mutation<ReminderResponse, WithDeviceTime<CreateReminderRequest>>({
      query: ({ repeatTime, ...reminder }) => ({
        url: '/my-garden/reminder',
        method: 'POST',
        body: { ...reminder, repeatTime: convertTo24Hour(repeatTime) },
        responseHandler: validatedBy(ReminderResponseScheme),
      }),
      extraOptions: { changesLists: ['reminders'] },
      invalidatesTags: listIfFailed,
      async onQueryStarted(_, { queryFulfilled }) {
        try {
          await onceConfirmed(queryFulfilled, async ({ data }) => {
            const reminder = toDeviceForm(data);
            const plantName = getChosenPlantName();
            changeReminders((plants) => storeReminder(plants, reminder));
            await (await getMirror()).syncReminderToCalendar(reminder, plantName);
          });
        } catch (error) {
          console.error('Error on creating reminder', error);
        }
      },
    }),
    updateReminder: build.mutation<ReminderResponse, WithDeviceTime<UpdateReminderRequest>>({
      query: ({ reminderId, repeatTime, ...reminder }) => ({
        url: `/my-garden/reminder/${encodeURIComponent(reminderId)}`,
        method: 'PUT',
        body: { ...reminder, repeatTime: convertTo24Hour(repeatTime) },
        responseHandler: validatedBy(ReminderResponseScheme),
      }),
      extraOptions: { changesLists: ['reminders'] },
      invalidatesTags: (answer, error, { plantId }) => [
        ...listIfFailed(answer, error),
        { type: 'ReminderSummary', id: plantId },
      ],
      async onQueryStarted({ reminderId }, { queryFulfilled }) {
        try {
          await onceConfirmed(queryFulfilled, async ({ data }) => {
            // An answer need not repeat the id, by which the reminder is found again.
            const reminder = { ...toDeviceForm(data), _id: reminderId };
            const plantName = getChosenPlantName();
            const previous = findReminder(getState().reminders.reminders, reminderId);
            changeReminders((plants) => storeReminder(plants, reminder));
            await (await getMirror()).updateCalendarCareEvent(reminder, previous, plantName);
          });
        } catch (error) {
          console.error('Error on updating reminder', error);
        }
      },
    }),
    deleteReminder: build.mutation<ReminderResponse, string>({
      query: (id) => ({
        url: `/my-garden/reminder/${encodeURIComponent(id)}`,
        method: 'DELETE',
        responseHandler: validatedBy(ReminderResponseScheme),
      }),
      extraOptions: { changesLists: ['reminders'] },
      invalidatesTags: listIfFailed,
      async onQueryStarted(id, { queryFulfilled }) {
        try {
          await onceConfirmed(queryFulfilled, async () => {
            const deleted = findReminder(getState().reminders.reminders, id);
            changeReminders((plants) => removeReminder(plants, id));
            if (deleted) await (await getMirror()).deleteCalendarCareEvent(deleted);
          });
        } catch (error) {
          console.error('Error on deleting reminder', error);
        }
      },
    }),
  }),
});

export const {
  useLazyGetRemindersQuery,
  useGetReminderSummaryQuery,
  useCreateReminderMutation,
  useCompleteReminderMutation,
  useUpdateReminderMutation,
  useDeleteReminderMutation,
} = remindersAPI;
