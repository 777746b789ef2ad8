import { type ComponentType, lazy, Suspense, useState } from 'react';
import { patiently, persistently } from '@/core/patiently';
import type { MarkdownProps } from './markdown-renderer';

let LoadedRenderer: ComponentType<MarkdownProps> | undefined;

/** The renderer is heavy, and most screens show no article. One that will can fetch it ahead. */
export async function loadMarkdown() {
  const renderer = await patiently(() => import('./markdown-renderer'));
  LoadedRenderer = renderer.default;
  return renderer;
}

const LateRenderer = lazy(() => persistently(loadMarkdown));

/** Shows what the server writes in Markdown. */
export function Markdown(props: MarkdownProps) {
  // A lazy component shows nothing for some frames, even when all it waits for is there.
  const [Renderer] = useState(() => LoadedRenderer ?? LateRenderer);
  return (
    <Suspense>
      <Renderer {...props} />
    </Suspense>
  );
}
