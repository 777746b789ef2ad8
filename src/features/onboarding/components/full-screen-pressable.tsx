import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { requestNotificationPermission } from '@/features/reminders/push/push-notifications';
import { playHaptic } from '@/platform/haptics';
import { useOnboardingFlow } from '../use-onboarding-flow';
import { useOnboardingNavigation } from '../use-onboarding-navigation';

/** Lets a tap anywhere move on, on the screens that want it. */
export function FullScreenPressable({ children }: PropsWithChildren) {
  const { pathname, currentStep } = useOnboardingFlow();
  const { handleNavigation } = useOnboardingNavigation();

  const moveOn = async () => {
    playHaptic('medium');
    if (pathname === '/onboarding-notification') await requestNotificationPermission();
    await handleNavigation({ pressArea: 'screen' });
  };

  return (
    // Not `disabled`, which would count for every control inside as well.
    <Pressable
      accessible={false}
      focusable={false}
      onPress={currentStep?.fullScreenPress ? moveOn : undefined}
      style={styles.screen}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
