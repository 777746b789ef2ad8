/*
 * Looks up the article by the id in the route and hands its parts to the reading page.
 */
import { CloseButton } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { ReadingPage } from './reading-page';
import { selectHome } from './slice';

/** One of the suggested articles; nothing is fetched for it. */
export function ArticleDetail() {
  const { id } = useAppLocalSearchParams();
  const { suggestions } = useAppSelector(selectHome);
  // A route parameter is text, so the id is turned into text too: 7 would not equal '7'.
  const article = suggestions.find((suggestion) => String(suggestion.id) === id);
  // Without a match the reader still needs a way out.
  if (!article) return <CloseButton />;
  const { thumbnail, subtitle, title, content } = article;
  return <ReadingPage picture={thumbnail.url} label={subtitle} title={title} content={content} />;
}
