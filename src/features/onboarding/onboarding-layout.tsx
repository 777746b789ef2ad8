import { Stack, usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';
import { logEvent, setOnboardingComplete } from '@/analytics';
import { View } from '@/components';
import { dispatch, getState } from '@/core/app-store';
import { Footer } from './components/footer';
import { FullScreenPressable } from './components/full-screen-pressable';
import { getOnboardingStepIndex } from './flow';
import { useActiveFlow, useOnboardingPaths } from './use-onboarding-steps';

const noHeader = { headerShown: false, gestureEnabled: false };
// Whichever way a screen leaves, the user has been through at least one.
const completeOnLeaving = { beforeRemove: onCompleteOnboard };

export function OnboardingLayout() {
  const activeFlow = useActiveFlow();
  useStepEvents();
  useEffect(() => reportMainPage, []);

  return (
    <FullScreenPressable>
      <View flex={1}>
        <Stack screenOptions={noHeader} screenListeners={completeOnLeaving}>
          <Stack.Screen name="onboarding-intro" />
          <Stack.Screen name="onboarding-get-started" />
          <Stack.Screen name="onboarding-step-1" />
          <Stack.Screen name="onboarding-step-2" />
          <Stack.Screen name="onboarding-step-3" />
          <Stack.Screen name="onboarding-step-4" />
          <Stack.Screen name="onboarding-hard-rate" />
          <Stack.Screen name="onboarding-login" />
          <Stack.Screen name="onboarding-main-signup" />
          <Stack.Screen name="onboarding-email-signup" />
          <Stack.Screen
            name="onboarding-notification"
            options={{ presentation: activeFlow === 'v5' ? 'card' : 'modal' }}
          />
        </Stack>
      </View>
      <Footer />
    </FullScreenPressable>
  );
}

function onCompleteOnboard() {
  if (getState().analytics.onboardingComplete) return;
  logEvent('onboarding_completed', undefined, 'all');
  logEvent('FBSDKAppEventNameCompletedTutorial', {}, 'facebook');
  dispatch(setOnboardingComplete(true));
}

function reportMainPage() {
  logEvent('mainpage_seen', {}, 'all');
  logEvent('mainpage_seen', {}, 'facebook');
}

/** Each explanation step is reported the first time it shows. */
function useStepEvents() {
  const pathname = usePathname();
  const paths = useOnboardingPaths();
  const reported = useRef(new Set<string>());
  useEffect(() => {
    const stepNumber = getOnboardingStepIndex(pathname, paths);
    if (stepNumber === null || reported.current.has(pathname)) return;
    reported.current.add(pathname);
    logEvent(`lnd_onboarding_${stepNumber}`, {}, 'all');
  }, [pathname, paths]);
}
