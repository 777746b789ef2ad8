import { lazy, Suspense } from 'react';
import { patiently } from '@/core/patiently';

// The renderer is heavy, and most screens show no article.
const MarkdownRenderer = lazy(() => patiently(() => import('./markdown-renderer')));

/** Shows what the server writes in Markdown. */
export function Markdown({ children }: { children: string }) {
  return (
    <Suspense>
      <MarkdownRenderer>{children}</MarkdownRenderer>
    </Suspense>
  );
}
