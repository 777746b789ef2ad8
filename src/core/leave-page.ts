import { router, useNavigation } from 'expo-router';

/** Back, or home when this page was the first one. */
export function leavePage() {
  if (router.canGoBack()) router.back();
  else router.replace('/(tabs)/home');
}

/** For a page that leaves after a wait, by whatever way: who has gone on meanwhile stays where they are. */
export function useLeaveAfterWait() {
  const navigation = useNavigation();
  return (leave = leavePage) => {
    if (navigation.isFocused()) leave();
  };
}
