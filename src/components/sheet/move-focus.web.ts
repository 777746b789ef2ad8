import type { View } from 'react-native';

/** Leads the keyboard to what has just covered the page; the answer, called as that goes, leads it back. */
export function moveFocus(target: View | HTMLElement | null): () => void {
  const element = target as HTMLElement | null;
  const before = document.activeElement;
  element?.focus({ preventScroll: true });
  return () => {
    const now = document.activeElement;
    // What fades out still holds the focus. One that has gone elsewhere stays there.
    const isLeftBehind = now === document.body || element?.parentElement?.contains(now);
    if (isLeftBehind && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}
