import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { logEvent } from '@/analytics/log-event';
import { dispatch, getState } from '@/core/app-store';
import { useAppSelector } from '@/core/hooks';
import { quietly } from '@/core/maintenance/quiet-requests';
import { myGardenAPI, useGetGroupPlantsQuery } from '../endpoints';
import { selectGardenGroups, selectHiddenPlantIds, selectMyGarden, selectPendingDeletePlant } from '../slice';

const { getGroupPlants } = myGardenAPI.endpoints;
export const PAGE_SIZE = 10;

const pageOf = (groupId: string, page: number) => ({ groupId, page, pageLimit: PAGE_SIZE });

/** The pages of a group are one list, which knows the page that was asked for last. */
const lastPage = (groupId: string) =>
  getGroupPlants.select(pageOf(groupId, 1))(getState()).originalArgs?.page ?? 1;

const askFor = (groupId: string, page: number) =>
  dispatch(getGroupPlants.initiate(pageOf(groupId, page), { forceRefetch: true, subscribe: false }));

/** The plants of a group, page by page, without the one whose removal waits for its toast. */
export function useGroupPlants(groupId: string) {
  const [openedAt] = useState(Date.now);
  const {
    data,
    originalArgs,
    fulfilledTimeStamp = 0,
    isFetching,
    isError,
  } = useGetGroupPlantsQuery(pageOf(groupId, 1));
  const count = useAppSelector(selectGardenGroups).find(({ id }) => String(id) === groupId)?.count ?? 0;
  const { pendingPlantDeletion } = useAppSelector(selectMyGarden);
  const hidden = useAppSelector(selectHiddenPlantIds);
  const deletion = useAppSelector(selectPendingDeletePlant)?.plantGroupId;

  // Memoised by hand: run again for any other reason, it would report another arrival.
  const land = useCallback(() => {
    logEvent('lnd_garden_group_detail');
    if (!deletion) quietly(askFor(groupId, lastPage(groupId)));
  }, [groupId, deletion]);
  useFocusEffect(land);

  const held = data?.data ?? [];
  // A long list from an earlier visit would shrink under the finger as soon as its first page has come anew.
  const loaded = fulfilledTimeStamp < openedAt ? held.slice(0, PAGE_SIZE) : held;
  const page = originalArgs?.page ?? 1;
  const asked = PAGE_SIZE * page;
  return {
    plants: loaded.filter(({ _id }) => _id !== pendingPlantDeletion?.plantGroupId && !hidden.includes(_id)),
    isLoading: !data,
    // Stays true until the next page has come, or the spinner would go for a moment and the end of the list move.
    isMoreToCome: isFetching || isError ? loaded.length < count : asked < count,
    loadMore() {
      if (isFetching) return;
      if (isError) void askFor(groupId, page);
      // Pages that shifted between two requests share plants, and then hold fewer than were asked for.
      else if (loaded.length === asked || asked < count) void askFor(groupId, page + 1);
    },
  };
}
