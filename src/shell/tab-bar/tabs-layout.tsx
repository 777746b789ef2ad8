import { Tabs } from 'expo-router';
import { TabBar } from './tab-bar';

const tabBar = () => <TabBar />;

/** The four main screens. Their order on screen is the tab bar's. */
export function TabsLayout() {
  return (
    <Tabs initialRouteName="home" screenOptions={{ headerShown: false }} tabBar={tabBar}>
      <Tabs.Screen name="home" />
      <Tabs.Screen name="my-garden" />
      <Tabs.Screen name="profile" />
      <Tabs.Screen name="ask-botanist" />
    </Tabs>
  );
}
