import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the start-up picture until `hideSplash`. `setOptions` would undo `withSplashThatEnds` in `tools/`. */
export function keepSplash(): void {
  preventAutoHideAsync().catch(() => {});
}

export const hideSplash = hide;
