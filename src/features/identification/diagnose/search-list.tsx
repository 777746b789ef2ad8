import { router } from 'expo-router';
import { useEffect, useRef } from 'react';
import { FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics/log-event';
import { NoResult, PlantCard, ResultInfoCard } from '@/components';
import { t } from '@/core/translations';
import type { Diagnosis } from './schemas';

const CAMERA = '/identification-camera';
/** With so few hits, the right one may not be among them. */
const FEW = 5;

export function SearchList({ query, data }: { query: string; data: Diagnosis[] }) {
  const { bottom } = useSafeAreaInsets();
  const list = useRef<FlatList>(null);
  // The best match stands at the top, wherever the reader was in the list before.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [data]);

  const openDiagnosis = (id: Diagnosis['id']) => {
    logEvent('diagnose_searched');
    router.navigate({ pathname: '/disease-detail', params: { id: String(id), showWarningCard: 'false' } });
  };

  if (data.length === 0) {
    return (
      <NoResult
        title={t('identification:disease.noResult.title')}
        subtitle={t('identification:disease.noResult.subtitle', { query: `"${query}"` })}
        resultInfoProps={{
          i18nKey: 'identification:disease.noResult.resultCardTitle',
          redirectRouteI18nKey: 'identification:disease.search.redirectPageName',
          redirectRouteName: CAMERA,
        }}
      />
    );
  }
  return (
    <FlatList
      ref={list}
      data={data}
      keyExtractor={({ id }) => String(id)}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingBottom: bottom }}
      renderItem={({ item: { id, name, thumbnail } }) => (
        <PlantCard commonName={name} imageURL={thumbnail.url} onPress={() => openDiagnosis(id)} />
      )}
      ListFooterComponent={
        data.length <= FEW ? (
          <ResultInfoCard
            i18nKey="search:noResult.resultCardTitle"
            redirectRouteI18nKey="search:noResult.redirectPageName"
            redirectRouteName={CAMERA}
          />
        ) : null
      }
    />
  );
}
