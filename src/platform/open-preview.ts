import { useIsFocused } from 'expo-router';
import { useId, useLayoutEffect, useSyncExternalStore } from 'react';

/** How long the next page takes to cover this one, in milliseconds. */
const COVERED_AFTER = 500;

let openPreview: string | undefined;
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};
const setOpenPreview = (id?: string) => {
  openPreview = id;
  for (const listener of listeners) listener();
};

/**
 * A camera serves one preview at a time. `ExpoCameraView` stops and starts with the application, not with its page: one
 * that lies beneath another page while the phone is locked comes back black. So each is open only while its page is in
 * front.
 */
export function useIsPreviewOpen(): boolean {
  const id = useId();
  const isInFront = useIsFocused();
  useLayoutEffect(() => {
    if (isInFront) return setOpenPreview(id);
    const timer = setTimeout(() => {
      if (openPreview === id) setOpenPreview();
    }, COVERED_AFTER);
    return () => clearTimeout(timer);
  }, [id, isInFront]);
  return useSyncExternalStore(subscribe, () => openPreview === id);
}
