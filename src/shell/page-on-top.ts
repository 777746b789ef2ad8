import { useFocusEffect } from 'expo-router';
import { useCallback, useRef } from 'react';

let since = 0;

/** Since when the page that is open now has been on top, in milliseconds. */
export const onTopSince = () => since;

/** For every page that may have others beneath it. */
export function useTimeOnTop() {
  // A page's own requests leave before it has the focus.
  const opened = useRef<number | undefined>(Date.now());
  useFocusEffect(
    useCallback(() => {
      since = opened.current ?? Date.now();
      opened.current = undefined;
    }, []),
  );
}
