import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** Keeps the start-up picture until `hideSplash`, which lets it fade. */
export function keepSplash(): void {
  setOptions({ fade: true });
  preventAutoHideAsync().catch(() => {});
}

export const hideSplash = hide;
