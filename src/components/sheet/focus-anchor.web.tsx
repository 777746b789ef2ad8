import { useEffect, useRef } from 'react';
import { moveFocus } from './move-focus.web';

/** Stands first in a sheet, for the keyboard to go on from when the sheet lies over the page. */
export function FocusAnchor() {
  const anchor = useRef<HTMLSpanElement>(null);
  useEffect(() => {
    keepInPlace(anchor.current);
    const sheet = anchor.current?.closest<HTMLElement>('[role=dialog]');
    if (!sheet) return;
    sheet.setAttribute('aria-label', findName(sheet));
    return moveFocus(anchor.current);
  }, []);
  return <span ref={anchor} tabIndex={-1} style={{ position: 'absolute', outline: 'none' }} />;
}

/** A sheet's title; else the name of its first wheel, without the value behind the colon; else all its texts. */
function findName(sheet: HTMLElement) {
  return (
    sheet.querySelector('[role=heading], h1, h2, h3')?.textContent ||
    sheet.querySelector('[role=slider]')?.getAttribute('aria-label')?.split(':')[0] ||
    Array.from(sheet.querySelectorAll('[dir=auto]'), ({ textContent }) => textContent)
      .filter(Boolean)
      .join(', ')
  );
}

/**
 * A browser scrolls to a field that gets the focus, even in boxes that only cut off what stands out. A sheet that is
 * still moving would come to rest above the screen's edge.
 */
function keepInPlace(element: HTMLElement | null) {
  for (let box = element; box && box !== document.body; box = box.parentElement) {
    if (getComputedStyle(box).overflowY === 'hidden') box.style.overflow = 'clip';
  }
}
