import { useEffect, useRef } from 'react';
import { moveFocus } from './move-focus.web';

/** Stands first in a sheet, for the keyboard to go on from. The sheet goes by the name of its title. */
export function FocusAnchor() {
  const anchor = useRef<HTMLSpanElement>(null);
  useEffect(() => {
    const sheet = anchor.current?.closest<HTMLElement>('[role=dialog]');
    const title = sheet?.querySelector('[role=heading], h1, h2, h3')?.textContent || sheet?.textContent;
    if (title) sheet?.setAttribute('aria-label', title);
    if (sheet) keepInPlace(sheet);
    return moveFocus(anchor.current);
  }, []);
  return <span ref={anchor} tabIndex={-1} style={{ position: 'absolute', outline: 'none' }} />;
}

/**
 * A browser scrolls to a field that gets the focus, even in boxes that only cut off what stands out. A sheet that is
 * still moving would come to rest above the screen's edge.
 */
function keepInPlace(sheet: HTMLElement) {
  for (let box: HTMLElement | null = sheet; box && box !== document.body; box = box.parentElement) {
    if (getComputedStyle(box).overflowY === 'hidden') box.style.overflow = 'clip';
  }
}
