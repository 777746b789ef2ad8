import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { ModalHeader, SearchBar } from '@/components';
import { useAppDispatch } from '@/core/hooks';
import { leavePage } from '@/core/leave-page';
import { t } from '@/core/translations';
import { colorTokens } from '@/design-system/tokens';
import { PlantSearchList } from '@/features/catalogue/search/plant-search-list';
import { type OnSelectPlant, TopTrendings } from '@/features/catalogue/search/suggested-plants';
import { useWaterCalculatorModal } from './modal-provider';
import { setWaterCalculatorPlant } from './slice';

/** Picks the plant that the water calculator is about, and opens the calculator again. */
export function Search() {
  const dispatch = useAppDispatch();
  const { openWaterCalculator } = useWaterCalculatorModal();
  const [query, setQuery] = useState('');

  const close = () => {
    leavePage();
    openWaterCalculator();
  };
  const pickPlant: OnSelectPlant = (plant) => {
    dispatch(setWaterCalculatorPlant(plant));
    close();
  };

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <ModalHeader title={t('waterCalculator:search.headerTitle')} onClose={close} />
      <SearchBar isFocused showCancel={false} style={styles.ruled} onSearch={setQuery} />
      <PlantSearchList
        searchQuery={query}
        onSelect={pickPlant}
        suggestions={<TopTrendings onSelect={pickPlant} />}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.base.white },
  ruled: { borderBottomWidth: 0.5, borderColor: colorTokens.borders.default },
});
