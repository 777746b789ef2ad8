import { type Href, router, usePathname } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { DeeplinkCampaign, logEvent } from '@/analytics';
import { getState } from '@/core/app-store';
import { delay } from '@/core/delay';
import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { requestReview } from '@/features/account/review/store-review';
import { getNextOnboardingRoute, getOnboardingStepIndex } from './flow';
import { selectIsSigningIn } from './slice';
import { useIdleTimeout } from './use-idle-timeout';
import { useOnboardingPaths, useOnboardingStepConfig } from './use-onboarding-steps';

type Move = {
  pressArea?: 'button' | 'screen';
  isAutoNavigate?: true;
  source?: 'footer' | 'login_modal';
  /** The caller has reported its own press. */
  skipBtnGetStartedEvent?: boolean;
};

/** The one way on, for every button, tap and timer of onboarding. */
export function useOnboardingNavigation({ enableAutoNavigate = false } = {}) {
  const pathname = usePathname();
  const paths = useOnboardingPaths();
  const [isLoading, setIsLoading] = useState(false);

  const askForRating = async () => {
    logEvent('btn_hard_rate', undefined, 'all');
    setIsLoading(true);
    await delay(1000);
    await requestReview();
    await delay(1000);
    setIsLoading(false);
  };

  // Whoever has moved on while something was awaited stays where they are now.
  const isStillHere = () => getState().analytics.currentPathname === pathname;

  /** `prompt` is a question of the system's that has to be answered first. */
  const handleNavigation = async (
    { pressArea, isAutoNavigate, source, skipBtnGetStartedEvent }: Move = {},
    prompt?: Promise<unknown>,
  ) => {
    if (prompt) {
      await prompt;
      if (!isStillHere()) return;
    }
    if (pathname === '/onboarding-get-started' && !skipBtnGetStartedEvent) {
      const onboardingType = paths.length === 1 ? 'short' : 'full';
      logEvent('btn_get_started', { pressArea, isAutoNavigate, source, onboardingType }, 'all');
    }
    if (getState().analytics.deeplinkCampaignType === DeeplinkCampaign.FACEBOOK_W2A) {
      router.replace('/onboarding-main-signup');
      return;
    }
    const stepNumber = getOnboardingStepIndex(pathname, paths);
    if (stepNumber !== null) {
      logEvent(`btn_onboarding_${stepNumber}`, { pressArea, isAutoNavigate, route: pathname }, 'all');
    }
    if (pathname === '/onboarding-hard-rate') {
      await askForRating();
      if (!isStillHere()) return;
    }
    const next = getNextOnboardingRoute(pathname, paths);
    if (next) router.replace(next as Href);
    // A page reloaded during onboarding lies over home already.
    else router.dismissTo('/(tabs)/home');
  };

  useAutoNavigate(enableAutoNavigate, () => handleNavigation({ isAutoNavigate: true }));

  return { handleNavigation, isLoading };
}

/** Moves on by itself where the flow says so, unless the user is signing in. */
function useAutoNavigate(isEnabledHere: boolean, moveOn: () => Promise<void>) {
  const pathname = usePathname();
  const step = useOnboardingStepConfig(pathname);
  const { onboardingAutoNavigateTimeout } = useAppSelector(selectRemoteConfig).values;
  const isSigningIn = useAppSelector(selectIsSigningIn);
  const enabled = isEnabledHere && !!step?.autoNavigate && !isSigningIn;

  const { startIdleTimeout } = useIdleTimeout({
    enabled,
    idleTimeout: onboardingAutoNavigateTimeout,
    autoStart: false,
    onCallback: () => {
      logEvent('onboarding_idle_detected');
      logEvent('onboarding_autonavigate_triggered');
      return moveOn();
    },
  });
  const startAnew = useEffectEvent(startIdleTimeout);
  useEffect(() => startAnew(), [pathname, enabled, onboardingAutoNavigateTimeout]);
}
