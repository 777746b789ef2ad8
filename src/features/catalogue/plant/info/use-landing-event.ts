import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { logEvent } from '@/analytics/log-event';
import { useAppDispatch } from '@/core/hooks';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { setCurrentGroup } from '@/features/my-garden/slice';

/**
 * Reports each arrival at this page, beside the screen's own report: the user also comes here from the plant's other
 * pages. Whoever leaves after an identification no longer adds to the group they began with.
 */
export function useLandingEvent() {
  const { id, referrer } = useAppLocalSearchParams();
  const dispatch = useAppDispatch();
  // Memoised by hand: run again for any other reason, it would report another arrival.
  const land = useCallback(() => {
    if (referrer === 'tutorial') return;
    if (referrer === 'search') return logEvent('lnd_plant_detail_search', { plant_id: id });
    logEvent('lnd_plant_detail_identification');
    return () => void dispatch(setCurrentGroup(null));
  }, [id, referrer, dispatch]);
  useFocusEffect(land);
}
