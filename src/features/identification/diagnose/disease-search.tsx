/*
 * Searches the stored catalogue of plant problems by name as the person types. The search bar
 * reports each text to handleSearch, which keeps it as the query and decides whether the fuzzy
 * search runs. The list below receives both the query and the latest result.
 */
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { ModalHeader, SearchBar } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { leavePage } from '@/core/leave-page';
import { t } from '@/core/translations';
import { colorTokens } from '@/design-system/tokens';
import type { Diagnosis } from './schemas';
import { SearchList } from './search-list';
import { selectDiagnose } from './slice';
import { useFuseSearch } from './use-fuse-search';

/**
 * For Fuse a threshold of 0 demands an exact match and 1 accepts anything. Standing outside the
 * component, the object stays the same at each render.
 */
const searchOptions = { keys: ['name'], threshold: 0.5 };
/** Fewer letters match nearly everything. */
const MIN_QUERY_LENGTH = 3;

/** The catalogue of plant problems, searched by name. */
export function DiseaseSearch() {
  const { diagnoses } = useAppSelector(selectDiagnose);
  const [query, setQuery] = useState('');
  const { result, search } = useFuseSearch<Diagnosis>(diagnoses, searchOptions);
  useEffect(() => logEvent('lnd_problems_list'), []);

  // Three letters or more start a search, and an empty text restores the full list. With one or
  // two letters the last result stays, unless it was empty: "ap" after "aphids" still shows
  // Aphids.
  const handleSearch = (text: string) => {
    // Kept even when no search runs, so the query may be newer than the result beside it.
    setQuery(text);
    if (text.length >= MIN_QUERY_LENGTH) search(text);
    else if (text === '' || result.length === 0) search('');
  };

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <ModalHeader title={t('identification:disease.search.headerTitle')} onClose={leavePage} />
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

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.base.white },
  ruled: { borderBottomWidth: 0.5, borderColor: colorTokens.borders.default },
});
