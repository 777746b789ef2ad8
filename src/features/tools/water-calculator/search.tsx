import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { ModalHeader, SearchBar } from '@/components';
import { onCloseSheets } from '@/components/sheet/close-sheets';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { leavePage } from '@/core/leave-page';
import { selectMaintenance } from '@/core/maintenance/slice';
import { t } from '@/core/translations';
import { colorTokens } from '@/design-system/tokens';
import { PlantSearchList } from '@/features/catalogue/search/plant-search-list';
import { type OnSelectPlant, TopTrendings } from '@/features/catalogue/search/suggested-plants';
import { useWaterCalculatorModal } from './modal-provider';
import { setWaterCalculatorPlant } from './slice';

/** Picks the plant that the water calculator is about, and opens the calculator again. */
export function Search() {
  const dispatch = useAppDispatch();
  const [query, setQuery] = useState('');

  useReturnToCalculator();

  const pickPlant: OnSelectPlant = (plant) => {
    dispatch(setWaterCalculatorPlant(plant));
    leavePage();
  };

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <ModalHeader title={t('waterCalculator:search.headerTitle')} onClose={leavePage} />
      <SearchBar isFocused showCancel={false} style={styles.ruled} onSearch={setQuery} />
      <PlantSearchList
        searchQuery={query}
        onSelect={pickPlant}
        suggestions={<TopTrendings onSelect={pickPlant} />}
      />
    </KeyboardAvoidingView>
  );
}

/** By whatever way the user leaves this page, unless another one has been opened from it or by a link. */
function useReturnToCalculator() {
  const { openWaterCalculator } = useWaterCalculatorModal();
  const isOnTop = useIsFocused();
  // A search that failed takes the page away and says so in a sheet, which the calculator would cover.
  const { isInMaintenance } = useAppSelector(selectMaintenance);
  const isCalledAway = useRef(false);
  useEffect(() => {
    isCalledAway.current = false;
    return onCloseSheets(() => {
      isCalledAway.current = true;
    });
  }, [isOnTop]);
  const leave = useEffectEvent(() => {
    if (isOnTop && !isInMaintenance && !isCalledAway.current) openWaterCalculator();
  });
  useEffect(() => () => leave(), []);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.base.white },
  ruled: { borderBottomWidth: 0.5, borderColor: colorTokens.borders.default },
});
