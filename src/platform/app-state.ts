/*
 * Reads and follows the application's state through React Native's `AppState`.
 */
import { AppState } from 'react-native';

export type ApplicationState = 'active' | 'background' | 'inactive' | 'unknown' | 'extension';

export function getAppState(): ApplicationState | null {
  return AppState.currentState;
}

export function onAppStateChange(listener: (state: ApplicationState) => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** Resolves when the application is taken up the next time. */
export function nextReturn(): Promise<void> {
  return new Promise((resolve) => {
    const stop = onAppStateChange((state) => {
      // A change to 'inactive' or 'background' is passed over and the subscription stays. Being
      // active already does not resolve the promise; it takes a change.
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
}
