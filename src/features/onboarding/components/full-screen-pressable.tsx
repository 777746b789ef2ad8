import { usePathname } from 'expo-router';
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { requestNotificationPermission } from '@/features/reminders/push/push-notifications';
import { playHaptic } from '@/platform/haptics';
import { selectIsSigningIn } from '../slice';
import { useOnboardingNavigation } from '../use-onboarding-navigation';
import { useOnboardingStepConfig } from '../use-onboarding-steps';

/** Lets a tap anywhere move on, on the screens that want it. */
export function FullScreenPressable({ children }: PropsWithChildren) {
  const pathname = usePathname();
  const step = useOnboardingStepConfig(pathname);
  const { handleNavigation } = useOnboardingNavigation();
  // A browser lets taps in a window that lies over this page bubble up to it.
  const isSigningIn = useAppSelector(selectIsSigningIn);

  const moveOn = () => {
    playHaptic('medium');
    const prompt = pathname === '/onboarding-notification' ? requestNotificationPermission() : undefined;
    handleNavigation({ pressArea: 'screen' }, prompt);
  };

  return (
    // Not `disabled`, which would count for every control inside as well.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={step?.fullScreenPress && !isSigningIn ? moveOn : undefined}
      style={styles.screen}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
