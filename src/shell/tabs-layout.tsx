import { Tabs } from 'expo-router';

export function TabsLayout() {
  return (
    <Tabs initialRouteName="home" screenOptions={{ headerShown: false }}>
      <Tabs.Screen name="home" />
      <Tabs.Screen name="my-garden" />
      <Tabs.Screen name="profile" />
      <Tabs.Screen name="ask-botanist" />
    </Tabs>
  );
}
