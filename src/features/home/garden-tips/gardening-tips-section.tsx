/*
 * Shows the first tips of the store as a strip on home, with placeholders while none are there and
 * an answer is awaited. A pressed card passes on its index in the strip, which is also its index
 * in the full list because the strip is simply the start of that array.
 */
import { router } from 'expo-router';
import { Skeleton } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { homeAPI } from '../endpoints';
import { StripSection } from '../sections/strip-section';
import { useIsAwaited } from '../use-is-awaited';
import { selectGardeningTips } from './slice';
import { TipCard } from './tip-card';
import { ViewAllButton } from './view-all-button';

/**
 * With five tips there is no button; with six it appears, and the sixth is seen only in the list.
 */
const SHOWN_TIPS = 5;
/**
 * Cards and placeholders share this width, so the strip does not shift when tips arrive.
 */
const CARD_WIDTH = normalize(300);
/**
 * Made once, outside the component: each call of select() builds a new selector with an empty
 * memory.
 */
const selectAnswer = homeAPI.endpoints.getTips.select();

/** The first tips; the list of all opens at the one that was pressed. */
export function GardeningTipsSection() {
  const { tips } = useAppSelector(selectGardeningTips);
  const isAwaited = useIsAwaited(selectAnswer);

  // Without an index the parameter is undefined, and the list falls back to its top.
  const openList = (selectedCardIndex?: number) =>
    router.push({ pathname: '/gardening-list', params: { selectedCardIndex } });

  return (
    <StripSection title={t('home:sections.gardeningTips')}>
      {tips.length === 0 && isAwaited && <CardsToCome />}
      {tips.slice(0, SHOWN_TIPS).map((tip, index) => (
        <TipCard
          key={tip.id}
          tip={tip}
          viewProps={{ width: CARD_WIDTH, mx: normalizedSizesWidth.size1 }}
          onPress={() => openList(index)}
        />
      ))}
      {tips.length > SHOWN_TIPS && <ViewAllButton onPress={() => openList()} />}
    </StripSection>
  );
}

/**
 * The second placeholder starts 150 ms after the first.
 */
const CardsToCome = () =>
  [0, 1].map((card) => (
    <Skeleton
      key={card}
      delayMs={card * 150}
      width={CARD_WIDTH}
      height={normalize(116) + 2 * normalizedSizes.size3}
      radius={normalizedSizes.size4}
      mx={normalizedSizesWidth.size1}
    />
  ));
