import { useEffect, useRef } from 'react';
import { moveFocus } from './move-focus.web';

/** Stands first in a sheet, for the keyboard to go on from. The sheet goes by the name of its title. */
export function FocusAnchor() {
  const anchor = useRef<HTMLSpanElement>(null);
  useEffect(() => {
    const sheet = anchor.current?.closest('[role=dialog]');
    const title = sheet?.querySelector('[role=heading], h1, h2, h3')?.textContent || sheet?.textContent;
    if (title) sheet?.setAttribute('aria-label', title);
    return moveFocus(anchor.current);
  }, []);
  return <span ref={anchor} tabIndex={-1} style={{ position: 'absolute', outline: 'none' }} />;
}
