import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, TouchableOpacity } from 'react-native';
import { Header, SearchBar, View } from '@/components';
import { useAppDispatch } from '@/core/hooks';
import { leavePage } from '@/core/leave-page';
import { t } from '@/core/translations';
import { CloseIcon } from '@/design-system/icons/close-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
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
      <SearchHeader onClose={close} />
      <View style={styles.field}>
        <SearchBar isFocused showCancel={false} onSearch={setQuery} />
      </View>
      <PlantSearchList
        searchQuery={query}
        onSelect={pickPlant}
        suggestions={<TopTrendings onSelect={pickPlant} />}
      />
    </KeyboardAvoidingView>
  );
}

const SearchHeader = ({ onClose }: { onClose: () => void }) => (
  <View style={[styles.header, styles.field]}>
    <Header
      center={t('waterCalculator:search.headerTitle')}
      LeftComponent={
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={t('common:close')}
          hitSlop={normalizedSizes.size3}
          onPress={onClose}
        >
          <CloseIcon
            width={normalizedSizes.size4}
            height={normalizedSizes.size4}
            color={colorTokens.componentColors.formElements.search.fg3}
          />
        </TouchableOpacity>
      }
    />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.base.white },
  header: { paddingBottom: normalizedSizes.size2_5 },
  field: {
    borderBottomWidth: 0.5,
    borderBottomColor: colorTokens.componentColors.borders.primaryBorder.border,
  },
});
