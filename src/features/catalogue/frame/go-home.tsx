import { router, useFocusEffect } from 'expo-router';

/** Leaves a page that has nothing to show. A plain `Redirect` would open a second tab bar over the first. */
export function GoHome() {
  useFocusEffect(() => router.dismissTo('/(tabs)/home'));
  return null;
}
