import { DevSettings } from 'react-native';

/** Adds an entry to the menu that a shake opens in development builds. */
export function addDeveloperMenuItem(title: string, onPress: () => void): void {
  if (__DEV__) DevSettings.addMenuItem(title, onPress);
}
