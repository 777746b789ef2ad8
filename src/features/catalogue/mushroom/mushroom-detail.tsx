/*
 * Loads a mushroom by the id in the route and lays out its page, from names and harm flags at the
 * top down to the characteristics and general cards. The query's state decides what is drawn: the
 * way home without an id or after an error, a skeleton while waiting, the page once there is an
 * answer. The schema has already settled the harm flags, so they are passed on unchanged.
 */
import { useEffect } from 'react';
import { Articles, AskBotanistCard, DetailPageSkeleton, LetUsKnowCard, SectionLayout } from '@/components';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Overview } from '../disease/overview';
import { GoHome } from '../frame/go-home';
import { PlantDetailLayout } from '../frame/plant-detail-layout';
import { FeedbackBox } from '../plant/info/feedback-box';
import { previewOf } from '../preview-of';
import { CharacreristicSection } from './characteristic-section';
import { useLazyGetMushroomDetailQuery } from './endpoints';
import { TopSection } from './top-section';

/** A mushroom: whether it harms, and how to be sure that it is this one. */
export function MushroomDetail() {
  const { id } = useAppLocalSearchParams();
  const [load, { data: answer, isError }] = useLazyGetMushroomDetailQuery();
  // Runs again when the id changes; without an id no request is made.
  useEffect(() => {
    if (id) void load(id);
  }, [id, load]);

  // Comes before the check for an answer: a load that failed at once or never started has none,
  // and the skeleton would stay up for good.
  if (!id || isError) return <GoHome />;
  if (!answer) return <DetailPageSkeleton />;
  const { name, botanicalName, isEdible, isPoisonous, images, description, characteristics } = answer.data;
  return (
    <PlantDetailLayout
      coverImages={images?.map(({ url }) => url)}
      coverPreviews={images?.map(previewOf)}
      backgroundColor={colorTokens.surface.backgroundSecondary}
    >
      <TopSection
        name={name}
        botanicalName={botanicalName}
        isEdible={isEdible}
        isPoisonous={isPoisonous}
        showWarningCard
      />
      <SectionLayout space={normalizedSizes.size5}>
        {typeof description === 'string' && <Overview content={description} />}
        <FeedbackBox />
        <CharacreristicSection data={characteristics} />
        <AskBotanistCard />
        <Articles />
      </SectionLayout>
      <LetUsKnowCard />
    </PlantDetailLayout>
  );
}
