import { AppState } from 'react-native';

export type ApplicationState = 'active' | 'background' | 'inactive' | 'unknown' | 'extension';

export function getAppState(): ApplicationState | null {
  return AppState.currentState;
}

export function onAppStateChange(listener: (state: ApplicationState) => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}
