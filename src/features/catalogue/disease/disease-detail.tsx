/*
 * Loads one disease by the route's id and lays its texts out below the pictures. The effect starts
 * the request after the first render; the skeleton stands in until the answer comes, while a
 * missing id or a failed request leads home. The record arrives already reshaped by the endpoint.
 */
import { useEffect } from 'react';
import { Articles, AskBotanistCard, DetailPageSkeleton, LetUsKnowCard, SectionLayout } from '@/components';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { GoHome } from '../frame/go-home';
import { PlantDetailLayout } from '../frame/plant-detail-layout';
import { FeedbackBox } from '../plant/info/feedback-box';
import { useLazyGetDiseaseDetailQuery } from './endpoints';
import { InfoSection } from './info-section';
import { Overview } from './overview';
import { TopSection } from './top-section';

/** A plant disease or pest: how to tell it and what to do. */
export function DiseaseDetail() {
  // Route params are strings, so the warning shows only for exactly `'true'`.
  const { id, showWarningCard } = useAppLocalSearchParams();
  const [load, { data: disease, isError }] = useLazyGetDiseaseDetailQuery();
  useEffect(() => {
    if (id) void load(id);
  }, [id, load]);

  // Must come before the skeleton: a failed first request leaves `disease` undefined, and the
  // skeleton would stay for good.
  if (!id || isError) return <GoHome />;
  if (!disease) return <DetailPageSkeleton />;
  return (
    <PlantDetailLayout
      coverImages={disease.images}
      // The last one is the smallest: the images are one picture at several sizes.
      coverPreviews={disease.images.map(() => disease.images.at(-1))}
      backgroundColor={colorTokens.surface.backgroundSecondary}
    >
      <TopSection diseaseName={disease.name} showWarningCard={showWarningCard === 'true'} />
      <SectionLayout space={normalizedSizes.size5}>
        <Overview content={disease.overview} />
        <FeedbackBox />
        <AskBotanistCard />
        <InfoSection data={disease.profiles} />
        <Articles />
      </SectionLayout>
      <LetUsKnowCard />
    </PlantDetailLayout>
  );
}
