import { type Href, router, useNavigation } from 'expo-router';
import { StackActions } from 'expo-router/react-navigation';
import { SLIDE_TIME } from './slide-time';

/**
 * Opens a screen in the place of the calling one. `router.replace` alone, when it leads to another route group,
 * takes out this whole group, and the camera beneath with it.
 */
export function useReplaceScreen() {
  const navigation = useNavigation();

  return (href: Href) => {
    const { index = 0, routes, key: target } = navigation.getState() ?? { routes: [] };
    const source = routes[index]?.key;
    if (index === 0) {
      router.replace(href);
      return;
    }
    router.push(href);
    setTimeout(() => {
      const isStillThere = navigation.getState()?.routes.some(({ key }) => key === source);
      if (isStillThere) navigation.dispatch({ ...StackActions.pop(), source, target });
    }, SLIDE_TIME);
  };
}
