import { Stack } from 'expo-router';

/** A route group's screens, stacked without headers. */
export function GroupStack({ screens, backGesture = true }: { screens: string[]; backGesture?: boolean }) {
  return (
    <Stack screenOptions={{ headerShown: false, gestureEnabled: backGesture }}>
      {screens.map((name) => (
        <Stack.Screen key={name} name={name} />
      ))}
    </Stack>
  );
}
