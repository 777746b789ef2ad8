import { Tabs, useNavigation } from 'expo-router';
import { CommonActions } from 'expo-router/react-navigation';
import { useEffect } from 'react';
import { TabBar } from './tab-bar';

/** How long the tabs take to slide over the page before. */
const ARRIVAL_MS = 500;

const tabBar = () => <TabBar />;

/** The four main screens. Their order on screen is the tab bar's. */
export function TabsLayout() {
  useNoWayBackToOnboarding();
  return (
    <Tabs initialRouteName="home" screenOptions={{ headerShown: false }} tabBar={tabBar}>
      <Tabs.Screen name="home" />
      <Tabs.Screen name="my-garden" />
      <Tabs.Screen name="profile" />
      <Tabs.Screen name="ask-botanist" />
    </Tabs>
  );
}

/** Links, sign-ins and the camera open the tabs above onboarding. It goes, and with it what had been opened over it. */
function useNoWayBackToOnboarding() {
  const navigation = useNavigation();
  useEffect(() => {
    const timer = setTimeout(() => {
      const state = navigation.getState();
      if (!state) return;
      const tabs = state.routes.findIndex(({ name }) => name === '(tabs)');
      if (!state.routes.slice(0, tabs).some(({ name }) => name === '(onboarding)')) return;
      navigation.dispatch(
        CommonActions.reset({ ...state, routes: state.routes.slice(tabs), index: state.index - tabs }),
      );
    }, ARRIVAL_MS);
    return () => clearTimeout(timer);
  }, [navigation]);
}
