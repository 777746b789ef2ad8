/*
 * Shows one tip out of those already in the store, found by the id in the route.
 */
import { CloseButton } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { ReadingPage } from '../reading-page';
import { selectGardeningTips } from './slice';

export function GardeningTipDetail() {
  const { id } = useAppLocalSearchParams();
  const { tips } = useAppSelector(selectGardeningTips);
  // The id is a number in the store and text in the route: 12 has to match '12'.
  const tip = tips.find((candidate) => String(candidate.id) === id);
  // This also covers tips that have not arrived yet; once they are in the store, the page draws
  // itself again with the tip.
  if (!tip) return <CloseButton />;
  const { image, title, content } = tip;
  return (
    <ReadingPage
      picture={image.url}
      label={t('home:sections.gardeningTips')}
      title={title}
      content={content}
    />
  );
}
