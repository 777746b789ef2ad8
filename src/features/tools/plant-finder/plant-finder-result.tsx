/*
 * Shows the plants that useMatchingPlants returns, with their number in the header and the
 * selected filters below it. The body is a skeleton while fetching, a notice when nothing matched,
 * or else the list. Resetting only clears the filters in the store; the page is left through the
 * hook's isEmpty. A separate hook times the request for a review.
 */
import { FlashList } from '@shopify/flash-list';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header, NoResult, SteadyView, TextButton, View } from '@/components';
import { keyboardDismissMode } from '@/components/keyboard/dismiss-mode';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { leavePage } from '@/core/leave-page';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { requestReview } from '@/features/account/review/store-review';
import { PlantIcon } from './icons';
import { PlantFinderResultSkeleton } from './plant-finder-result-skeleton';
import { ResultCard } from './result-card';
import { SelectedFilters } from './selected-filters';
import { resetSelectedFilters, selectIsFirstSeenResults, setIsFirstSeenResults } from './slice';
import { useMatchingPlants } from './use-matching-plants';

/** The plants that match, under the filters that found them. */
export function PlantFinderResult() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { plants, isEmpty, isFetching } = useMatchingPlants();
  useReviewRequest(plants.length);

  // Navigation is a side effect, so it waits for the render to finish. This is how the page closes
  // once the last filter is taken away.
  useEffect(() => {
    if (isEmpty) leavePage();
  }, [isEmpty]);

  // Fetching is checked before the empty list, otherwise a running search could show the notice
  // that nothing matches. The ids joined into one string, such as 0,1 for two plants, stay equal
  // between renders until the plants or their order change.
  return (
    <View flex={1} color={colorTokens.surface.backgroundPrimary}>
      <Header
        backVisible
        center={t('plantFinder:result.title', { count: plants.length })}
        RightComponent={
          <TextButton text={t('common:reset')} onPress={() => dispatch(resetSelectedFilters())} />
        }
      />
      <SelectedFilters isDisabled={isFetching} />
      <SteadyView flex={1} shown={plants.map(({ id }) => id).join()}>
        {isFetching ? (
          <PlantFinderResultSkeleton />
        ) : plants.length === 0 ? (
          <NoResult
            icon={<PlantIcon />}
            title={t('plantFinder:noMatchingPlantsTitle')}
            subtitle={t('plantFinder:noMatchingPlantsSubtitle')}
            style={styles.noResult}
          />
        ) : (
          <FlashList
            data={plants}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <ResultCard result={item} />}
            ItemSeparatorComponent={Gap}
            showsVerticalScrollIndicator={false}
            keyboardDismissMode={keyboardDismissMode}
            contentContainerStyle={{ ...styles.list, paddingBottom: bottom + normalizedSizes.size5 }}
          />
        )}
      </SteadyView>
    </View>
  );
}

/**
 * Defined outside the component so that the list gets the same type on every render; an inline one
 * would be a new type each time and remount the gaps.
 */
const Gap = () => <View height={normalizedSizes.size3} />;

/** Asks for a review once the user has had a while to look at the plants. */
function useReviewRequest(plantCount: number) {
  const isFirstSeenResults = useAppSelector(selectIsFirstSeenResults);
  const dispatch = useAppDispatch();
  useEffect(() => {
    // The check keeps the flag from being dispatched again. Setting it changes a dependency, so
    // the effect runs once more and the five seconds start anew.
    if (plantCount > 0 && !isFirstSeenResults) dispatch(setIsFirstSeenResults(true));
    const timer = setTimeout(requestReview, 5000);
    // Leaving the page, or a new number of plants, before the time is up cancels the pending
    // request.
    return () => clearTimeout(timer);
  }, [plantCount, isFirstSeenResults, dispatch]);
}

const styles = StyleSheet.create({
  list: { paddingTop: normalizedSizes.size3, paddingHorizontal: normalizedSizesWidth.size5 },
  noResult: { alignSelf: 'center', maxWidth: normalize(200) },
});
