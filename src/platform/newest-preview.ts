import { useId, useLayoutEffect, useSyncExternalStore } from 'react';

const previews: string[] = [];
const listeners = new Set<() => void>();

const tell = () => {
  for (const listener of listeners) listener();
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/**
 * A camera serves one preview at a time. When a second screen with a camera opens, the first one stays beneath it,
 * and has to start its preview anew once it is the newest again.
 */
export function useIsNewestPreview(): boolean {
  const id = useId();
  useLayoutEffect(() => {
    previews.push(id);
    tell();
    return () => {
      previews.splice(previews.indexOf(id), 1);
      tell();
    };
  }, [id]);
  return useSyncExternalStore(subscribe, () => previews.at(-1) === id);
}
