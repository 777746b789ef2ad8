/*
 * Lays out the screen of harvest plants: search bar, tabs and a grid of two columns. What is
 * chosen, typed and found lives in useHarvestCategories; this component passes input to that hook
 * and draws what comes back. A search without hits puts a notice in place of the grid, while an
 * empty list without a search keeps the grid and shows placeholders for as long as it loads.
 */
import { FlashList } from '@shopify/flash-list';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header, HorizontalSegmentedControl, NoResult, SearchBar, Skeleton, View } from '@/components';
import { keyboardDismissMode } from '@/components/keyboard/dismiss-mode';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { cardBox, HarvestPlantCard } from './harvest-plant-card';
import { useHarvestCategories } from './use-harvest-categories';

/** What can be grown to eat: a tab for each category, and a search within it. */
export function HarvestCategories() {
  const { bottom } = useSafeAreaInsets();
  // What is not named here gathers in list: the plants found, the ref, the loading state and the
  // reload. A category's name is both value and label of its tab, so names must be unique.
  const { categories, category, selectCategory, search, query, ...list } = useHarvestCategories();
  // The notice needs a query as well as an empty result, or it would flash up during the first
  // load. While it stands, the grid is unmounted: listRef is then empty and there is nothing to
  // pull for a reload. In the grid, "handled" lets a card open at the first tap while the keyboard
  // is up.
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <Header backVisible center={t('harvestCategories:title')} />
      <SearchBar
        isFocused
        showCancel={false}
        placeholder={t('harvestCategories:searchPlaceholder')}
        onSearch={search}
      />
      <HorizontalSegmentedControl
        items={categories.map((name) => ({ value: name, label: name }))}
        selectedValue={category}
        onValueChange={selectCategory}
      />
      {query && list.found.length === 0 ? (
        <NoResult
          title={t('search:noResult.title')}
          subtitle={t('search:noResult.subtitle', { query: `"${query}"` })}
        />
      ) : (
        <FlashList
          ref={list.listRef}
          data={list.found}
          numColumns={2}
          keyExtractor={({ id }) => String(id)}
          // Holding on to a search's first hit, the whole list would stand in its middle.
          maintainVisibleContentPosition={{ disabled: true }}
          renderItem={({ item }) => <HarvestPlantCard plant={item} />}
          ListEmptyComponent={list.isLoading ? CardsToCome : null}
          // Four rows.
          drawDistance={normalize(600)}
          refreshing={list.isLoading}
          onRefresh={list.reload}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={keyboardDismissMode}
          contentContainerStyle={[styles.plants, { paddingBottom: normalizedSizes.size6 + bottom }]}
        />
      )}
    </KeyboardAvoidingView>
  );
}

/**
 * Six halves of the width make three rows of two, like the grid's own columns. They start 100 ms
 * apart, from 0 to 500, and cardBox gives them the size of real cards, so nothing jumps when the
 * plants arrive.
 */
const CardsToCome = () => (
  <View row style={styles.cardsToCome}>
    {[0, 1, 2, 3, 4, 5].map((card) => (
      <View key={card} width="50%">
        <Skeleton delayMs={card * 100} style={cardBox} />
      </View>
    ))}
  </View>
);

/**
 * Each card adds its own side margin to the padding here, so the space at the edge is the sum of
 * both.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.base.white },
  plants: { paddingTop: normalizedSizes.size1, paddingHorizontal: normalizedSizesWidth.size4 },
  cardsToCome: { flexWrap: 'wrap' },
});
