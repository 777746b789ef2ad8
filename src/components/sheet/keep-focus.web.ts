import { useLayoutEffect, useRef } from 'react';

/** What is out of reach loses the keyboard's focus, and gets it back afterwards. */
export function useKeptFocus(uppermost: string | undefined) {
  const isCovered = uppermost !== undefined;
  const before = useRef<Element>(null);
  useLayoutEffect(() => {
    if (isCovered) before.current = document.activeElement;
    else if (before.current instanceof HTMLElement) before.current.focus({ preventScroll: true });
  }, [isCovered]);
}
