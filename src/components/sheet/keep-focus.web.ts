import { useLayoutEffect, useRef } from 'react';

/** What is out of reach loses the keyboard's focus; it comes back to where it was, unless it has gone elsewhere. */
export function useKeptFocus(isCovered: boolean) {
  const before = useRef<Element>(null);
  useLayoutEffect(() => {
    if (isCovered) before.current = document.activeElement;
    else if (document.activeElement === document.body && before.current instanceof HTMLElement)
      before.current.focus({ preventScroll: true });
  }, [isCovered]);
}
