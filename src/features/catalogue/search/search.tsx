import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SearchBar, View } from '@/components';
import { useAppDispatch } from '@/core/hooks';
import { leavePage } from '@/core/leave-page';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { colorTokens } from '@/design-system/tokens';
import { PlantSearchList } from './plant-search-list';
import { setSelectedPlant } from './slice';
import type { OnSelectPlant } from './suggested-plants';

/** Finds a plant by its name: to read about it, or to hand it to the screen that asked for one. */
export function Search() {
  const { withResultCallback } = useAppLocalSearchParams();
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const [query, setQuery] = useState('');

  const pickPlant: OnSelectPlant = (plant) => {
    dispatch(setSelectedPlant(plant));
    leavePage();
  };

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <View pt={top} style={styles.field}>
        <SearchBar isFocused onSearch={setQuery} onCancel={leavePage} />
      </View>
      <PlantSearchList searchQuery={query} onSelect={withResultCallback === 'true' ? pickPlant : undefined} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.base.white },
  field: { borderBottomWidth: 0.5, borderBottomColor: colorTokens.borders.default },
});
