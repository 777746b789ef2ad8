/*
 * Renders the suggestions kept in the home state as a list of cards under a heading. Pressing a
 * card logs an event and pushes the article page with that article's id. Nothing is loaded here,
 * so an empty list leaves just the heading.
 */
import { router } from 'expo-router';
import type { Ref } from 'react';
import type { View as NativeView } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { selectHome } from '@/features/home/slice';
import { SpotlightCard } from '../spotlight-card/spotlight-card';
import { Text } from '../text/text';
import { View } from '../view/view';

/** Further reading at the end of a detail page: the articles that home suggests. */
export function Articles({ ref }: { ref?: Ref<NativeView> }) {
  // Has to be an array by the time this renders, as `map` below has no fallback.
  const { suggestions } = useAppSelector(selectHome);
  const openArticle = (id: string | number) => {
    logEvent('btn_home_suggestions_go_to_learn');
    router.push({ pathname: '/article-detail', params: { id } });
  };
  // The ref lands on the outer view, so a parent reaches the whole section, heading included.
  return (
    <View ref={ref}>
      <Text role="heading" variant="body3" weight="bold">
        {t('detail:articles')}
      </Text>
      {suggestions.map(({ id, title, subtitle, thumbnail }, index) => (
        <SpotlightCard
          // biome-ignore lint/suspicious/noArrayIndexKey: the server may suggest an article twice
          key={`${id}-${index}`}
          title={title}
          subtitle={subtitle}
          imageSource={thumbnail.formats.small.url}
          onPress={() => openArticle(id)}
        />
      ))}
    </View>
  );
}
