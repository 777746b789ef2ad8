import { useEffect } from 'react';
import { AppRegistry } from 'react-native';
import { getAppState, nextReturn } from '@/platform/app-state';
import { reloadApp } from '@/platform/reload';

let wasShown = false;

/**
 * Android may end the screens and leave JavaScript running: most often when somebody closes the application straight
 * from the list of recent ones (up to version 13). Drawn into new screens, it would hold on to the former ones, and the
 * router would fail on where it was sent meanwhile. So after the first time, nothing but a new start is drawn.
 */
export function useFreshStart() {
  useEffect(() => {
    // Live reload draws an edited root layout into the same screens again.
    if (wasShown) void reloadApp();
    wasShown = true;
    AppRegistry.registerRunnable('main', startAnew);
  }, []);
}

/** `reloadAppAsync` needs a screen, and has the new one only once the application is active. */
async function startAnew() {
  if (getAppState() !== 'active') await nextReturn();
  await reloadApp();
}
