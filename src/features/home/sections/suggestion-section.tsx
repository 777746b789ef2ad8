import { router } from 'expo-router';
import { logEvent } from '@/analytics';
import { SectionCard, Skeleton, SpotlightCard } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { homeAPI } from '../endpoints';
import type { Article } from '../schemas';
import { selectHome } from '../slice';
import { useIsAwaited } from '../use-is-awaited';

const selectAnswer = homeAPI.endpoints.getSuggestions.select();

/** Articles to read. */
export function SuggestionSection() {
  const { suggestions } = useAppSelector(selectHome);
  const isAwaited = useIsAwaited(selectAnswer);

  const openArticle = ({ id }: Article) => {
    logEvent('btn_home_suggestions_go_to_learn');
    router.navigate({ pathname: '/article-detail', params: { id } });
  };

  return (
    <SectionCard title={t('home:sections.suggestions')}>
      {suggestions.length === 0 && isAwaited && <CardsToCome />}
      {suggestions.map((article) => (
        <SpotlightCard
          key={article.id}
          title={article.title}
          subtitle={article.subtitle}
          imageSource={article.thumbnail.formats.small.url}
          onPress={() => openArticle(article)}
        />
      ))}
    </SectionCard>
  );
}

const CardsToCome = () =>
  [0, 1].map((card) => (
    <Skeleton
      key={card}
      delayMs={card * 150}
      height={normalize(116) + 2 * normalizedSizes.size4}
      radius={normalizedSizes.size4}
      my={normalizedSizes.size2}
    />
  ));
