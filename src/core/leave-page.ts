import { router } from 'expo-router';

/** Back, or home when this page was the first one. */
export function leavePage() {
  if (router.canGoBack()) router.back();
  else router.replace('/(tabs)/home');
}
