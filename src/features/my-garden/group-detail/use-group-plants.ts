import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { logEvent } from '@/analytics/log-event';
import { useAppSelector } from '@/core/hooks';
import { useGetGroupPlantsQuery } from '../endpoints';
import { selectMyGarden, selectPendingDeletePlant } from '../slice';

const PAGE_SIZE = 10;

/** The plants of a group, page by page, without the one whose removal waits for its toast. */
export function useGroupPlants(groupId: string) {
  const [page, setPage] = useState(1);
  const { data, isLoading, isFetching, refetch } = useGetGroupPlantsQuery({
    groupId,
    page,
    pageLimit: PAGE_SIZE,
  });
  const { pendingPlantDeletion } = useAppSelector(selectMyGarden);
  const deletion = useAppSelector(selectPendingDeletePlant)?.plantGroupId;

  // Memoised by hand: run again for any other reason, it would report another arrival.
  const land = useCallback(() => {
    logEvent('lnd_garden_group_detail');
    if (!deletion) void refetch();
  }, [deletion, refetch]);
  useFocusEffect(land);

  const loaded = data?.data ?? [];
  return {
    plants: loaded.filter(({ _id }) => _id !== pendingPlantDeletion?.plantGroupId),
    isLoading,
    loadMore() {
      if (!isFetching && loaded.length === PAGE_SIZE * page) setPage(page + 1);
    },
  };
}
