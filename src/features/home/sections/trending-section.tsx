/*
 * Shows the stored trending plants in a sideways strip. Plants from the slice win over the state
 * of the request: placeholders appear only while the list is empty and an answer is awaited.
 */
import { Skeleton, TrendingItem } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { homeAPI } from '../endpoints';
import { selectHome } from '../slice';
import { useIsAwaited } from '../use-is-awaited';
import { StripSection } from './strip-section';

const selectAnswer = homeAPI.endpoints.getTrendingPlants.select();

/** The plants that people identified most often. */
export function TrendingSection() {
  const { trendingPlants } = useAppSelector(selectHome);
  const isAwaited = useIsAwaited(selectAnswer);
  // An empty answer or a failed request removes the whole section, title included. The return must
  // stay below the hooks, which React needs to run in the same order at each render.
  if (trendingPlants.length === 0 && !isAwaited) return null;
  return (
    <StripSection title={t('home:sections.trending')}>
      {trendingPlants.length === 0 && <TilesToCome />}
      {trendingPlants.map(({ plantId, image, name }) => (
        <TrendingItem
          key={plantId}
          id={plantId}
          imageUrl={image}
          name={name}
          label={t('home:sections.trending')}
        />
      ))}
    </StripSection>
  );
}

/**
 * Three tiles with delays of 0, 150 and 300 ms.
 */
const TilesToCome = () =>
  [0, 1, 2].map((tile) => (
    <Skeleton
      key={tile}
      delayMs={tile * 150}
      width={normalize(140)}
      height={normalize(220, 'height')}
      radius={normalizedSizes.size4}
      mx={normalizedSizes.size1}
    />
  ));
