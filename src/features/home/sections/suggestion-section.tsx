/*
 * Draws the stored suggestions as cards, with two placeholders while the list is empty and its
 * request unanswered. The articles come from the home slice; the request's cache entry only tells
 * whether an answer is still awaited. A press logs an event, then opens the article by its id.
 */
import { router } from 'expo-router';
import { logEvent } from '@/analytics';
import { SpotlightCard } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { homeAPI } from '../endpoints';
import type { Article } from '../schemas';
import { selectHome } from '../slice';
import { useIsAwaited } from '../use-is-awaited';
import { CardsSection, CardToCome } from './cards-section';

/**
 * Built once for the module, so renders share one selector. Without an argument it reads the cache
 * entry of the query made without one.
 */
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
    <CardsSection title={t('home:sections.suggestions')}>
      {suggestions.length === 0 &&
        isAwaited &&
        [0, 1].map((card) => <CardToCome key={card} delayMs={card * 150} />)}
      {suggestions.map((article) => (
        <SpotlightCard
          key={article.id}
          title={article.title}
          subtitle={article.subtitle}
          imageSource={article.thumbnail.formats.small.url}
          onPress={() => openArticle(article)}
        />
      ))}
    </CardsSection>
  );
}
