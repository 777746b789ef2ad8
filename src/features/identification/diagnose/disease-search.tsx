import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, TouchableOpacity } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { Header, SearchBar, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { leavePage } from '@/core/leave-page';
import { t } from '@/core/translations';
import { CloseIcon } from '@/design-system/icons/close-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import type { Diagnosis } from './schemas';
import { SearchList } from './search-list';
import { selectDiagnose } from './slice';
import { useFuseSearch } from './use-fuse-search';

const searchOptions = { keys: ['name'], threshold: 0.5 };
/** Fewer letters match nearly everything. */
const MIN_QUERY_LENGTH = 3;

/** The catalogue of plant problems, searched by name. */
export function DiseaseSearch() {
  const { diagnoses } = useAppSelector(selectDiagnose);
  const [query, setQuery] = useState('');
  const { result, search } = useFuseSearch<Diagnosis>(diagnoses, searchOptions);
  useEffect(() => logEvent('lnd_problems_list'), []);

  const handleSearch = (text: string) => {
    setQuery(text);
    if (text === '' || text.length >= MIN_QUERY_LENGTH) search(text);
  };

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <SearchHeader />
      <SearchBar
        isFocused
        showCancel={false}
        placeholder={t('identification:disease.search.placeholder')}
        style={styles.ruled}
        onSearch={handleSearch}
      />
      <SearchList query={query} data={result} />
    </KeyboardAvoidingView>
  );
}

function SearchHeader() {
  return (
    <View style={[styles.ruled, { paddingBottom: normalizedSizes.size2 }]}>
      <Header
        LeftComponent={
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={t('common:close')}
            hitSlop={normalizedSizes.size3}
            onPress={leavePage}
          >
            <CloseIcon
              width={normalizedSizes.size4}
              height={normalizedSizes.size4}
              color={colorTokens.componentColors.formElements.search.fg3}
            />
          </TouchableOpacity>
        }
        center={t('identification:disease.search.headerTitle')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.base.white },
  ruled: { borderBottomWidth: 0.5, borderColor: colorTokens.borders.default },
});
