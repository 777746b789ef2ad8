import { useEffect, useRef } from 'react';

/** Takes the keyboard into what has just covered the page, and back to where it was once that has gone. */
export function FocusAnchor() {
  const anchor = useRef<HTMLSpanElement>(null);
  useEffect(() => {
    const before = document.activeElement;
    anchor.current?.focus({ preventScroll: true });
    return () => {
      const isLost = document.activeElement === document.body;
      if (isLost && before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, []);
  return <span ref={anchor} tabIndex={-1} style={{ position: 'absolute', outline: 'none' }} />;
}
