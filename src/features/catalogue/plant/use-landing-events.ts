import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { logEvent } from '@/analytics/log-event';
import { useAppDispatch } from '@/core/hooks';
import { setCurrentGroup } from '@/features/my-garden/slice';
import { setScrollEnabled } from './slice';

/** Reports each arrival by where the user came from, and tidies up after those who didn't come to search. */
export function useLandingEvents(id?: string, referrer?: string) {
  const dispatch = useAppDispatch();
  // Memoised by hand: run again for any other reason, it would report another arrival.
  const land = useCallback(() => {
    switch (referrer) {
      case 'search':
        logEvent('lnd_plant_detail_search', { plant_id: id });
        return;
      case 'tutorial':
        logEvent('lnd_tutorial_result_shown');
        logEvent('lnd_tutorial_completed');
        dispatch(setScrollEnabled(true));
        return;
      default:
        logEvent('lnd_plant_detail_identification');
        return () => {
          dispatch(setScrollEnabled(true));
          dispatch(setCurrentGroup(null));
        };
    }
  }, [id, referrer, dispatch]);
  useFocusEffect(land);
}
