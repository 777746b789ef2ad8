import { useEffect, useRef } from 'react';
import { moveFocus } from './move-focus.web';

/** Stands first in a sheet, for the keyboard to go on from. */
export function FocusAnchor() {
  const anchor = useRef<HTMLSpanElement>(null);
  useEffect(() => moveFocus(anchor.current), []);
  return <span ref={anchor} tabIndex={-1} style={{ position: 'absolute', outline: 'none' }} />;
}
