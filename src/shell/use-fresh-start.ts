import { useEffect } from 'react';
import { reloadApp } from '@/platform/reload';

let wasShown = false;

/**
 * When the phone's "Display size" changes, Android makes the screens anew, and the same JavaScript draws into them: at
 * the sizes of before, and with libraries that hold on to the former ones, so that no photo can be chosen.
 */
export function useFreshStart() {
  useEffect(() => {
    if (wasShown) void reloadApp();
    wasShown = true;
  }, []);
}
