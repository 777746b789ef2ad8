import { router } from 'expo-router';
import { HorizontalCarousel } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { selectDiagnose } from './slice';

/** Every plant problem of the catalogue, to leaf through. */
export function PestsAndDiseasesCarousel() {
  const { diagnoses } = useAppSelector(selectDiagnose);
  // The carousel counts with numbers; some records are named by a text.
  const openDiagnosis = (place: number) =>
    router.navigate({
      pathname: '/disease-detail',
      params: { id: String(diagnoses[place]?.id), showWarningCard: 'false' },
    });

  return (
    <HorizontalCarousel
      title={t('plantDetail:pestsAndDisease')}
      items={diagnoses.map(({ name, thumbnail }, place) => ({
        id: place,
        title: name,
        subtitle: thumbnail.name,
        imageUrl: thumbnail.url,
      }))}
      onPress={openDiagnosis}
    />
  );
}
