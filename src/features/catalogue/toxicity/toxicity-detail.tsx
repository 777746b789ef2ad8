/*
 * Asks for the plant named in the route and shows its verdict, followed by an overview and a place
 * for feedback. Every render passes the same checks in order: without an id or after a failure it
 * goes home, without a plant it shows a skeleton, and only then does it draw the page.
 */
import { useEffect } from 'react';
import { DetailPageSkeleton, LetUsKnowCard, SectionLayout } from '@/components';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Overview } from '../disease/overview';
import { GoHome } from '../frame/go-home';
import { PlantDetailLayout } from '../frame/plant-detail-layout';
import { useLazyGetPlantDetailQuery } from '../plant/endpoints';
import { FeedbackBox } from '../plant/info/feedback-box';
import { TopSection } from './top-section';

/** Answers one question about a plant: does it harm people or animals? */
export function ToxicityDetail() {
  const { id } = useAppLocalSearchParams();
  // The hook's data outlives a change of id, while currentData belongs to the present id alone. If
  // plant 7 is on show and the request for 8 fails, currentData is undefined and the page gives
  // way to GoHome.
  const [load, { data: plant, currentData, isError }] = useLazyGetPlantDetailQuery();
  useEffect(() => {
    // The promise is not awaited, since a failure arrives through isError.
    if (id) void load(id);
  }, [id, load]);

  // A plant already on show stays when asking for it again fails; another plant's answer would be dangerous.
  if (!id || (isError && !currentData)) return <GoHome />;
  // Also covers the first render, before the effect has started the request.
  if (!plant) return <DetailPageSkeleton />;
  return (
    <PlantDetailLayout
      coverImages={plant.images}
      coverPreviews={plant.previews}
      backgroundColor={colorTokens.surface.backgroundSecondary}
    >
      <TopSection
        name={plant.name}
        botanicalName={plant.botanicalName}
        isPoisonousToAnimals={plant.poisonousToAnimals}
        isPoisonousToHumans={plant.poisonousToHumans}
      />
      <SectionLayout space={normalizedSizes.size5}>
        {plant.overview !== null && <Overview content={plant.overview} />}
        <FeedbackBox />
      </SectionLayout>
      <LetUsKnowCard />
    </PlantDetailLayout>
  );
}
