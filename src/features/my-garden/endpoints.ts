import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';
import type { z } from 'zod';
import { api } from '@/core/api';
import { dispatch, getState } from '@/core/app-store';
import { quietly } from '@/core/maintenance/quiet-requests';
import { prefetch } from '@/core/prefetch';
import { customQueryError, hasFailed, hasProp, isFetchBaseQueryErrorWithData } from '@/core/query-errors';
import type { ResponseEnvelope } from '@/core/schemas';
import { showFailure } from '@/core/show-failure';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { validatedBy } from '@/core/validated-by';
import { syncStoredRemindersToCalendar } from '@/features/reminders/calendar/sync-stored-reminders';
import { forgetRemindersOfPlant } from '@/features/reminders/endpoints';
import { DEFAULT_GROUP_ID, MyGardenErrorCodes } from './constants';
import { toGardenLink } from './garden-lists';
import {
  CreateGardenGroupRequestScheme,
  type CreateGardenPlantRequest,
  CreateGardenPlantRequestScheme,
  CreateGardenPlantResponseScheme,
  EditGardenGroupRequestScheme,
  type GardenGroup,
  type GardenPlant,
  GetGardenGroupResponseScheme,
  GetGardenPlantsResponseScheme,
  GetGroupPlantsResponseScheme,
  GetPlantStatisticsSummaryResponseScheme,
  type UpdateGardenPlantRequest,
  UpdateGardenPlantRequestScheme,
  UpdateGardenPlantResponseScheme,
} from './schemas';
import {
  changePlant,
  clearPendingPlantDeletion,
  forgetPlant,
  restorePlant,
  setAllGardenPlants,
  setCurrentGroup,
  setGardenGroups,
} from './slice';

const { GARDEN_GROUP_SAVE_LIMIT_REACHED } = MyGardenErrorCodes;

type Confirmation = { success: boolean; time: string };
type GroupPage = { groupId: string; page: number; pageLimit: number };

/** For each plant the changes that the server has not answered yet, newest first. */
const unanswered: Record<string, UpdateGardenPlantRequest[]> = {};

/**
 * What a change of a plant has to send along, as it replaces the whole record. Changes under way count as made, or the
 * next one would take them back.
 */
export function latestOf(plantGroupId: string): Partial<UpdateGardenPlantRequest> | undefined {
  const plant = getState().myGarden.allGardenPlants.find(({ _id }) => _id === plantGroupId);
  const known = plant && { name: plant.name, groupId: toGardenLink(plant).groupId };
  return unanswered[plantGroupId]?.[0] ?? known;
}

/** Whether the server has made the change that it was asked for. */
const isConfirmed = (answer: Promise<{ data: unknown }>) =>
  answer.then(
    (confirmation) => !hasFailed(confirmation),
    () => false,
  );

export const myGardenAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getGardenGroups: build.query<ResponseEnvelope<GardenGroup[]>, void>({
      query: () => ({
        url: '/my-garden/group',
        responseHandler: validatedBy(GetGardenGroupResponseScheme),
      }),
      extraOptions: { readsList: 'gardenGroups' },
      providesTags: ['GetGardenGroups'],
      async onQueryStarted(_, { queryFulfilled }) {
        try {
          const { data } = await queryFulfilled;
          dispatch(setGardenGroups(data.data));
        } catch (error) {
          console.error('Error on fetching garden groups data', error);
        }
      },
    }),
    createGardenGroup: build.mutation<unknown, z.infer<typeof CreateGardenGroupRequestScheme>>({
      query: (group) => ({
        url: '/my-garden/group',
        method: 'POST',
        body: CreateGardenGroupRequestScheme.parse(group),
      }),
      extraOptions: { changesLists: ['gardenGroups'] },
      invalidatesTags: ['GetGardenGroups'],
    }),
    editGardenName: build.mutation<unknown, z.infer<typeof EditGardenGroupRequestScheme>>({
      query(group) {
        const body = EditGardenGroupRequestScheme.parse(group);
        return { url: `/my-garden/group/${encodeURIComponent(body.id)}`, method: 'PUT', body };
      },
      extraOptions: { changesLists: ['gardenGroups'] },
      invalidatesTags: ['GetGardenGroups'],
      async onQueryStarted({ id, name }, { queryFulfilled }) {
        if (!(await isConfirmed(queryFulfilled))) return;
        const { gardenGroups } = getState().myGarden;
        dispatch(
          setGardenGroups(
            gardenGroups.map((group) => (String(group.id) === id ? { ...group, name } : group)),
          ),
        );
      },
    }),
    deleteGardenGroup: build.mutation<unknown, string>({
      query: (id) => ({ url: `/my-garden/group/${encodeURIComponent(id)}`, method: 'DELETE' }),
      extraOptions: { changesLists: ['gardenPlants', 'gardenGroups'] },
      // The plants of the group now belong to the default one.
      invalidatesTags: ['GetGardenGroups', 'AllGardenPlants', 'GetGroupPlants', 'PlantDetail'],
      async onQueryStarted(_, { queryFulfilled }) {
        if (!(await isConfirmed(queryFulfilled))) return;
        await showNewPlants(DEFAULT_GROUP_ID);
      },
    }),

    getGardenPlants: build.query<ResponseEnvelope<GardenPlant[]>, void>({
      query: () => '/my-garden/plant',
      transformResponse: (body) => GetGardenPlantsResponseScheme.parse(body),
      extraOptions: { readsList: 'gardenPlants' },
      providesTags: ['AllGardenPlants'],
      async onQueryStarted(_, { queryFulfilled }) {
        try {
          const { data } = await queryFulfilled;
          dispatch(setAllGardenPlants(data.data));
          // Events in the device calendar carry the names of their plants.
          await syncStoredRemindersToCalendar();
        } catch (error) {
          console.error('Error on fetching garden plants data', error);
        }
      },
    }),
    getGroupPlants: build.query<ResponseEnvelope<GardenPlant[]>, GroupPage>({
      query: ({ groupId, page, pageLimit }) => ({
        url: `/my-garden/plant/${encodeURIComponent(groupId)}`,
        params: { page, pageLimit },
      }),
      transformResponse: (body) => GetGroupPlantsResponseScheme.parse(body),
      extraOptions: { readsList: 'gardenPlants' },
      providesTags: ['GetGroupPlants'],
      // All pages of a group make one list.
      serializeQueryArgs: ({ queryArgs: { groupId } }) => ({ groupId }),
      forceRefetch: ({ currentArg, previousArg }) => currentArg?.page !== previousArg?.page,
      merge(held, arrived, { arg }) {
        if (arg.page === 1) return arrived;
        // A page is also asked for again, and plants move from page to page meanwhile.
        const ids = new Set(arrived.data.map(({ _id }) => _id));
        return { ...arrived, data: [...held.data.filter(({ _id }) => !ids.has(_id)), ...arrived.data] };
      },
    }),

    addPlantToGroup: build.mutation<Confirmation, CreateGardenPlantRequest>({
      async queryFn(plant, _api, _options, request) {
        const body = CreateGardenPlantRequestScheme.parse(plant);
        const removed = getState().myGarden.pendingPlantDeletion;
        // Sent later, the removal would hide the plant that is saved again.
        if (removed?.removeType === 'delete' && removed.plant.strapiKey === String(body.strapiKey)) {
          await sendPendingRemoval();
        }
        const { data, error, meta } = await request({ url: '/my-garden/plant', method: 'POST', body });
        if (error) return { error: explainFullGroup(error, body.groupId), meta };
        return { data: CreateGardenPlantResponseScheme.parse(data) };
      },
      extraOptions: { changesLists: ['gardenPlants', 'gardenGroups'] },
      invalidatesTags: ['AllGardenPlants', 'PlantDetail', 'GetGardenGroups', 'Reminders'],
      async onQueryStarted({ groupId }, { queryFulfilled }) {
        if (!(await isConfirmed(queryFulfilled))) return;
        await showNewPlants(groupId ?? DEFAULT_GROUP_ID);
      },
    }),
    updateGardenPlant: build.mutation<Confirmation, { plantGroupId: string; data: UpdateGardenPlantRequest }>(
      {
        async queryFn({ plantGroupId, data: plant }, _api, _options, request) {
          const body = UpdateGardenPlantRequestScheme.parse(plant);
          const url = `/my-garden/plant/${encodeURIComponent(plantGroupId)}`;
          const { data, error, meta } = await request({ url, method: 'PUT', body });
          if (error) return { error: explainFullGroup(error, body.groupId), meta };
          return { data: UpdateGardenPlantResponseScheme.parse(data) };
        },
        extraOptions: { changesLists: ['gardenPlants', 'gardenGroups'] },
        invalidatesTags: ['AllGardenPlants', 'GetGardenGroups', 'GetGroupPlants', 'PlantDetail'],
        async onQueryStarted({ plantGroupId, data }, { queryFulfilled }) {
          unanswered[plantGroupId] ??= [];
          const changes = unanswered[plantGroupId];
          changes.unshift(data);
          const isSaved = await isConfirmed(queryFulfilled);
          const place = changes.indexOf(data);
          // A later change has been confirmed already, and it included this one.
          if (place < 0) return;
          changes.splice(place, isSaved ? changes.length : 1);
          if (!isSaved) return;
          const plant = getState().myGarden.allGardenPlants.find(({ _id }) => _id === plantGroupId);
          const hasMoved = !plant || toGardenLink(plant).groupId !== data.groupId;
          changeListedPlant(plantGroupId, data);
          // The next change, which sends all of the plant, may come before the new list.
          dispatch(changePlant({ plantGroupId, change: data }));
          if (hasMoved) await showNewPlants(data.groupId);
        },
      },
    ),
    deletePlantFromGroup: build.mutation<unknown, string>({
      query: (id) => ({ url: `/my-garden/plant/${encodeURIComponent(id)}`, method: 'DELETE' }),
      extraOptions: { changesLists: ['gardenPlants', 'gardenGroups', 'reminders'] },
      invalidatesTags: ['AllGardenPlants', 'PlantDetail', 'Reminders', 'GetGroupPlants', 'GetGardenGroups'],
      async onQueryStarted(id, { queryFulfilled }) {
        try {
          const answer = await queryFulfilled;
          if (hasFailed(answer)) return;
          forgetRemindersOfPlant(id);
          changeListedPlant(id);
          dispatch(forgetPlant(id));
          const { deleteAllPlantRemindersFromCalendar } = await import(
            '@/features/reminders/calendar/mirror'
          );
          await deleteAllPlantRemindersFromCalendar(id);
        } catch (error) {
          console.error('Error on deleting plant from group', error);
        }
      },
    }),

    getPlantStatisticsSummary: build.query<z.infer<typeof GetPlantStatisticsSummaryResponseScheme>, void>({
      query: () => ({
        url: '/my-garden/reminder/summary',
        responseHandler: validatedBy(GetPlantStatisticsSummaryResponseScheme),
      }),
      providesTags: ['GetMyGardenReminderSummary'],
    }),
  }),
});

/** Tells the user of a full group, and lets the next plant ask for another one. */
function explainFullGroup(error: FetchBaseQueryError, groupId: string | null) {
  const body = isFetchBaseQueryErrorWithData(error) ? error.data : undefined;
  if (!hasProp(body, 'data') || body.data !== GARDEN_GROUP_SAVE_LIMIT_REACHED) return error;
  if (getState().myGarden.currentGroup?.id === groupId) dispatch(setCurrentGroup(null));
  showToast({ message: t('myGarden:maxPlantCount'), variant: 'error' });
  return customQueryError('Garden save limit reached', GARDEN_GROUP_SAVE_LIMIT_REACHED);
}

/**
 * Puts a changed plant first in the loaded list of its group, as the server does, or takes a removed one out: of a long
 * list, only the last page is asked for again. The returned function takes it back.
 */
function changeListedPlant(id: string, change?: UpdateGardenPlantRequest): () => void {
  const lists = myGardenAPI.util.selectCachedArgsForQuery(getState(), 'getGroupPlants');
  const patches = lists.map((list) =>
    dispatch(
      myGardenAPI.util.updateQueryData('getGroupPlants', list, (page) => {
        const plant = page.data.find(({ _id }) => _id === id);
        page.data = page.data.filter((other) => other !== plant);
        if (plant && change?.groupId === list.groupId) page.data.unshift({ ...plant, name: change.name });
      }),
    ),
  );
  return () => {
    // Undoing nothing gives a list that is still loading `undefined` for its data, and the next change fails on it.
    for (const patch of patches) if (patch.patches.length > 0) patch.undo();
  };
}

/** Reads a group's first page anew, where new plants stand: by itself, a loaded list asks for its last page only. */
async function showNewPlants(groupId: string) {
  const { selectCachedArgsForQuery, getRunningQueryThunk } = myGardenAPI.util;
  const list = selectCachedArgsForQuery(getState(), 'getGroupPlants').find(
    (list) => list.groupId === groupId,
  );
  if (!list) return;
  // The library sends no request while another one for the same list is under way, and after a change it sends the next
  // at once.
  const getRunning = () => dispatch(getRunningQueryThunk('getGroupPlants', list));
  while (getRunning()) await getRunning();
  const { getGroupPlants } = myGardenAPI.endpoints;
  quietly(dispatch(getGroupPlants.initiate({ ...list, page: 1 }, { forceRefetch: true, subscribe: false })));
}

/** Lets the server hear of the removal that waits for its undo toast. Resolves when it has answered. */
export async function sendPendingRemoval(): Promise<void> {
  const removal = getState().myGarden.pendingPlantDeletion;
  if (!removal) return;
  const { plant, plantGroupId, removeType } = removal;
  const takeBack = changeListedPlant(plantGroupId);
  const { deletePlantFromGroup, updateGardenPlant } = myGardenAPI.endpoints;
  const request =
    removeType === 'delete'
      ? dispatch(deletePlantFromGroup.initiate(plantGroupId))
      : dispatch(
          updateGardenPlant.initiate({
            plantGroupId,
            data: {
              strapiKey: Number(plant.strapiKey),
              name: plant.name,
              ...latestOf(plantGroupId),
              groupId: DEFAULT_GROUP_ID,
            },
          }),
        );
  // Only after the removal has been sent: what the lists ask for on hearing of it must not overtake it.
  dispatch(clearPendingPlantDeletion());
  const answer = await request;
  if (!hasFailed(answer)) return;
  takeBack();
  dispatch(restorePlant(removal));
  // Without a connection, the lists are asked for later: only they tell that the plant is still there.
  void prefetch(myGardenAPI.endpoints.getGardenPlants, undefined);
  void prefetch(myGardenAPI.endpoints.getGardenGroups, undefined);
  if (isGroupFull(answer.error)) return;
  showFailure();
}

/** The user has been told of a full group already. */
export const isGroupFull = (error: unknown) =>
  isFetchBaseQueryErrorWithData(error) && error.data === GARDEN_GROUP_SAVE_LIMIT_REACHED;

export const {
  useGetGardenGroupsQuery,
  useLazyGetGardenGroupsQuery,
  useGetGardenPlantsQuery,
  useLazyGetGardenPlantsQuery,
  useGetGroupPlantsQuery,
  useLazyGetGroupPlantsQuery,
  useCreateGardenGroupMutation,
  useEditGardenNameMutation,
  useDeleteGardenGroupMutation,
  useAddPlantToGroupMutation,
  useUpdateGardenPlantMutation,
  useDeletePlantFromGroupMutation,
  useGetPlantStatisticsSummaryQuery,
} = myGardenAPI;
