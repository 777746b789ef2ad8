import { useFocusEffect } from 'expo-router';
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics';
import { AnimatedView, SearchBar } from '@/components';
import { catchUpInTime } from '@/core/catch-up';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { PlantSearchList } from '@/features/catalogue/search/plant-search-list';
import { selectTutorial, setTutorialState } from '@/features/onboarding/tutorial/slice';
import { GardeningTipsSection } from './garden-tips/gardening-tips-section';
import { HarvestSection } from './harvest/harvest-section';
import { CategorySection } from './sections/category-section';
import { PlantToolsSection } from './sections/plant-tools-section';
import { SuggestionSection } from './sections/suggestion-section';
import { TrendingSection } from './sections/trending-section';
import { HomeHeader } from './weather/home-header';
import { useLocalWeather } from './weather/use-local-weather';
import { WeeklyQuizSection } from './weekly-quiz/weekly-quiz-section';

/** Every morning there is something to look at; the search opens in its place. */
export function HomeScreen() {
  const { top } = useSafeAreaInsets();
  const [isSearching, setIsSearching] = useState(false);
  const [searchQuery, setSearchQuery] = useState('');
  useLocalWeather();
  useTutorialStart();
  // Sections whose requests failed at the start are empty.
  useFocusEffect(catchUpInTime);
  useEffect(() => logEvent('lnd_home', {}, 'all'), []);

  const openSearch = () => {
    // What was typed last time may have arrived after Cancel.
    setSearchQuery('');
    setIsSearching(true);
  };

  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={[styles.screen, { paddingTop: Math.max(top, normalizedSizes.size2) }]}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        // The list of plants scrolls by itself, or it would have to draw all of its rows.
        scrollEnabled={!isSearching}
        contentContainerStyle={isSearching ? styles.searching : styles.browsing}
      >
        {!isSearching && (
          <AnimatedView entering={FadeIn.delay(200)} exiting={FadeOut.duration(200)}>
            <HomeHeader />
          </AnimatedView>
        )}
        <AnimatedView layout={LinearTransition}>
          <SearchBar
            isFocused={isSearching}
            onPress={openSearch}
            onSearch={setSearchQuery}
            onCancel={() => setIsSearching(false)}
          />
        </AnimatedView>
        {isSearching ? (
          <AnimatedView flex={1} zIndex={1} entering={FadeIn} exiting={FadeOut}>
            <PlantSearchList searchQuery={searchQuery} />
          </AnimatedView>
        ) : (
          <AnimatedView entering={FadeIn} exiting={FadeOut} style={styles.sections}>
            <PlantToolsSection />
            <TrendingSection />
            <CategorySection />
            <HarvestSection />
            <GardeningTipsSection />
            <WeeklyQuizSection />
            <SuggestionSection />
          </AnimatedView>
        )}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

/** The overlay that shows new users around waits for this. */
function useTutorialStart() {
  const { tutorialState } = useAppSelector(selectTutorial);
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (tutorialState !== 'completed') dispatch(setTutorialState('started'));
  }, [tutorialState, dispatch]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.base.white },
  browsing: { flexGrow: 1 },
  searching: { height: '100%' },
  sections: {
    flexGrow: 1,
    paddingBottom: normalizedSizes.size10,
    backgroundColor: colorTokens.surface.backgroundSecondary,
  },
});
