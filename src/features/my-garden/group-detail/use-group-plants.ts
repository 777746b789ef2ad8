import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import { logEvent } from '@/analytics/log-event';
import { dispatch, getState } from '@/core/app-store';
import { useAppSelector } from '@/core/hooks';
import { quietly } from '@/core/maintenance/quiet-requests';
import { myGardenAPI, useGetGroupPlantsQuery } from '../endpoints';
import { selectHiddenPlantIds, selectMyGarden, selectPendingDeletePlant } from '../slice';

const { getGroupPlants } = myGardenAPI.endpoints;
const PAGE_SIZE = 10;

const countPlants = (groupId: string) =>
  getState().myGarden.gardenGroups.find(({ id }) => String(id) === groupId)?.count ?? 0;

/** The plants of a group, page by page, without the one whose removal waits for its toast. */
export function useGroupPlants(groupId: string) {
  const [page, setPage] = useState(1);
  const { data, isFetching, refetch } = useGetGroupPlantsQuery({
    groupId,
    page,
    pageLimit: PAGE_SIZE,
  });
  const { pendingPlantDeletion } = useAppSelector(selectMyGarden);
  const hidden = useAppSelector(selectHiddenPlantIds);
  const deletion = useAppSelector(selectPendingDeletePlant)?.plantGroupId;
  const lastCount = useRef(countPlants(groupId));

  // Memoised by hand: run again for any other reason, it would report another arrival.
  const land = useCallback(() => {
    logEvent('lnd_garden_group_detail');
    if (deletion) return;
    const count = countPlants(groupId);
    if (count > lastCount.current) {
      // A plant that was added meanwhile stands on the first page.
      const firstPage = { groupId, page: 1, pageLimit: PAGE_SIZE };
      quietly(dispatch(getGroupPlants.initiate(firstPage, { forceRefetch: true, subscribe: false })));
      setPage(1);
    } else quietly(refetch());
    lastCount.current = count;
  }, [groupId, deletion, refetch]);
  useFocusEffect(land);

  const loaded = data?.data ?? [];
  const asked = PAGE_SIZE * page;
  return {
    plants: loaded.filter(({ _id }) => _id !== pendingPlantDeletion?.plantGroupId && !hidden.includes(_id)),
    isLoading: !data,
    loadMore() {
      // Pages that shifted between two requests share plants, and then hold fewer than were asked for.
      if (!isFetching && (loaded.length === asked || asked < countPlants(groupId))) setPage(page + 1);
    },
  };
}
