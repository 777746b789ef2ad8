import { type Href, router } from 'expo-router';
import { completeOnboardingWithAnalytics } from '@/analytics/complete-onboarding';
import { setShouldShowOnboardingLoginModal } from '@/analytics/slice';
import { dispatch, getState } from '@/core/app-store';

const GET_STARTED = '/(onboarding)/onboarding-get-started';

/** Whatever was open belonged to the former user, or to a start that is over: nothing leads back to it. */
function showInsteadOfAll(path: Href) {
  if (router.canDismiss()) router.dismissAll();
  router.dismissTo(path);
}

/** Opens above a screen that is only just taking its place. */
const openAbove = (path: Href) => requestAnimationFrame(() => router.navigate(path));

async function showHome() {
  // First of all: onboarding would otherwise report that its screens were left.
  if (!getState().analytics.onboardingComplete) await dispatch(completeOnboardingWithAnalytics(true));
  showInsteadOfAll('/(tabs)/home');
}

/** Where a link's sign-in leads: during start-up (splash) it chooses the first screen, later (late) the next. */
export const W2aRouterService = {
  handleSplashAutoLoginSuccess: showHome,
  handleLateAutoLoginSuccess: showHome,

  handleSplashAutoLoginFailure() {
    dispatch(setShouldShowOnboardingLoginModal(true));
    showInsteadOfAll(GET_STARTED);
    openAbove('/(onboarding)/onboarding-login');
  },

  handleLateAutoLoginFailure() {
    // Onboarding may have come to its end while the sign-in was under way.
    if (getState().analytics.onboardingComplete) return openAbove('/login');
    dispatch(setShouldShowOnboardingLoginModal(true));
    openAbove(GET_STARTED);
  },

  showHomeTab() {
    showInsteadOfAll('/(tabs)/home');
    // Tabs that are open already would stay at the one that they show.
    router.navigate('/(tabs)/home');
  },
};
