import { useEffect, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import { loadMarkdown, Markdown, writingTime } from '@/components';

// Fetched while the first thread is still on its way.
loadMarkdown().catch(() => {});

const FRAME_MS = 50;

/** What the botanist says, which may hold Markdown. With `typedSince` it writes itself out from that moment on. */
export function Answer({ text, typedSince }: { text: string; typedSince?: number }) {
  const isWrittenAtOnce = useReducedMotion();
  const duration = isWrittenAtOnce ? 0 : writingTime(text);
  // By the clock, so that an answer scrolled away and back goes on, or is complete.
  const elapsed = useElapsed(typedSince, duration);
  return (
    <Markdown kind="message" length={elapsed < duration ? (text.length * elapsed) / duration : undefined}>
      {text}
    </Markdown>
  );
}

function useElapsed(since: number | undefined, duration: number) {
  const [now, setNow] = useState(Date.now);
  const elapsed = since === undefined ? duration : Math.min(now - since, duration);
  useEffect(() => {
    if (elapsed >= duration) return;
    const timer = setTimeout(() => setNow(Date.now()), FRAME_MS);
    return () => clearTimeout(timer);
  }, [elapsed, duration]);
  return elapsed;
}
