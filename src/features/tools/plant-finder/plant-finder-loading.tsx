/*
 * Runs the search for the selected filters while a video plays, then gives its place to the result
 * page. The component draws the page and lets a swipe leave it, while useSearch starts the search
 * on focus and stops it in the effect's cleanup. The plants do not pass through here: the query
 * puts them in the slice.
 */
import { router, useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { scheduleOnRN } from 'react-native-worklets';
import { logEvent } from '@/analytics/log-event';
import { Header, Text, Video, View } from '@/components';
import { useGestures } from '@/components/sheet/late';
import { delay } from '@/core/delay';
import { useAppSelector } from '@/core/hooks';
import { leavePage } from '@/core/leave-page';
import { t } from '@/core/translations';
import { videoAssets } from '@/design-system/assets/video-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { useLazyGetPlantFinderQuery } from './endpoints';
import { selectSelectedFilters } from './slice';

const SWIPE_THRESHOLD = 100;
const SWIPE_VELOCITY_THRESHOLD = 500;
/** Long enough to see what is going on. */
const SHORTEST_SHOW = 1500;

/** Searches, then makes way for the result, whatever it is. */
export function PlantFinderLoading() {
  useSearch();
  const { Gesture, GestureDetector, GestureHandlerRootView } = useGestures();
  const leave = () => leavePage();
  const swipe = Gesture.Pan().onEnd(({ translationX, velocityX }, isFinished) => {
    // Android cancels a swipe that it takes for its own way back, and then leaves the page itself.
    if (!isFinished) return;
    // Either a drag of more than 100 or a flick faster than 500 to the right is enough. The
    // gesture callback may run on the UI thread, so leaving is handed back to the React Native
    // one.
    if (translationX > SWIPE_THRESHOLD || velocityX > SWIPE_VELOCITY_THRESHOLD) scheduleOnRN(leave);
  });

  return (
    <GestureHandlerRootView style={styles.screen}>
      <GestureDetector gesture={swipe}>
        <View flex={1} color={colorTokens.surface.backgroundPrimary}>
          <Header backVisible center={t('plantFinder:loading.title')} />
          <View flex={1} center space={normalizedSizes.size5}>
            <Video source={videoAssets.PlantFinderLoading} fadeInOnReady style={styles.video} />
            <Text role="status" weight="semibold" center>
              {t('plantFinder:loading.message')}
            </Text>
          </View>
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

function useSearch() {
  const filters = useAppSelector(selectSelectedFilters);
  const [find] = useLazyGetPlantFinderQuery();
  const isFocused = useIsFocused();

  // Whichever way the user leaves, the search ends with it; under another screen it begins again on return.
  useEffect(() => {
    if (!isFocused) return;
    // Each run of the effect has its own flag and request, so a search that was left cannot
    // navigate on behalf of a later one.
    let isLeft = false;
    let request: ReturnType<typeof find> | undefined;

    const search = async () => {
      logEvent('plant_finder_processing', undefined, 'all');
      await delay(SHORTEST_SHOW);
      if (isLeft) return;
      request = find(filters);
      // Without unwrap this promise resolves even when the query fails, so a failed search reaches
      // the result page too.
      await request;
      // Replacing this page means that going back from the result skips it and does not search
      // again.
      if (!isLeft) router.replace('/plant-finder-result');
    };
    void search();

    return () => {
      // During the first 1500 ms there is no request yet, and the flag alone stops the search.
      // After that, abort ends the request in flight and the flag prevents the navigation.
      isLeft = true;
      request?.abort();
    };
  }, [filters, find, isFocused]);
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  video: { width: normalize(200), height: normalize(200) },
});
