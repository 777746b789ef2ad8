import type { FlashListRef } from '@shopify/flash-list';
import { useIsFocused } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { logEvent } from '@/analytics';
import { useAppSelector } from '@/core/hooks';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { groupByCategory } from './categories';
import { useLazyGetAllHomeHarvestPlantsQuery } from './endpoints';
import type { HomeHarvestPlant } from './schemas';
import { selectHarvestPlants } from './slice';

/** One category at a time, and the search within it. */
export function useHarvestCategories() {
  const { category: wanted = '' } = useAppLocalSearchParams();
  const [searchText, setSearchText] = useState('');
  const { plants, isLoading, reload } = useHarvestPlants();

  const groups = groupByCategory(plants);
  const categories = [...groups.keys()];
  const initial = groups.has(wanted) ? wanted : (categories[0] ?? '');
  const [category, setCategory] = useState(initial);
  // The plants may arrive after the page, or come back without a category.
  if (category !== initial && !groups.has(category)) setCategory(initial);
  useEffect(() => {
    if (category) logEvent('lnd_harvest_category', { selectedCategory: category }, 'all');
  }, [category]);

  const listRef = useRef<FlashListRef<HomeHarvestPlant>>(null);
  const goToTop = () => listRef.current?.scrollToOffset({ offset: 0, animated: false });
  const selectCategory = (next: string) => {
    Keyboard.dismiss();
    goToTop();
    setCategory(next);
  };
  const search = (text: string) => {
    goToTop();
    setSearchText(text);
  };

  const query = searchText.trim();
  const found = (groups.get(category) ?? []).filter(({ name }) =>
    // Not by the phone's language: a small "I" has no dot in Turkish.
    name.toLowerCase().includes(query.toLowerCase()),
  );
  return {
    categories,
    category,
    selectCategory,
    query,
    search,
    listRef,
    found,
    isLoading,
    reload,
  };
}

/** Start-up asks for the plants, but nothing keeps them from one start to the next. */
function useHarvestPlants() {
  const plants = useAppSelector(selectHarvestPlants);
  const isFocused = useIsFocused();
  const [load, { isFetching, isUninitialized }] = useLazyGetAllHomeHarvestPlantsQuery();
  const isEmpty = plants.length === 0;
  useEffect(() => {
    if (isFocused && isEmpty) void load();
  }, [isFocused, isEmpty, load]);
  return { plants, isLoading: isEmpty && (isFetching || isUninitialized), reload: () => void load() };
}
