import { type Href, router } from 'expo-router';
import { FunnelEventStep, logInitializerFunnelEvent } from '@/analytics';
import { getState } from '@/core/app-store';
import { delay } from '@/core/delay';
import { W2aManager } from '@/features/account/web-to-app/manager';
import { getInitialOnboardingPathname } from '@/features/onboarding/flow';
import { getLaunchQuickAction } from '@/platform/quick-actions';
import { checkIfUpdateNeeded } from '../force-update/check-if-update-needed';
import { handleQuickActionNavigation, type QuickActionRoute } from '../quick-actions';
import { takeOpenedAddress } from './opened-address';

const HOME = '/(tabs)/home';

/** Replaces the start-up screen by the first real one. */
export async function navigateAfterSplash() {
  if (checkIfUpdateNeeded()) {
    // This version signs nobody in any more.
    W2aManager.clearAutoLoginContext();
    replaceStartUp('/force-update');
    return;
  }
  const { onboardingComplete } = getState().analytics;
  const { didAttemptLogin } = await W2aManager.executeSplashAutoLogin();
  if (didAttemptLogin) return;

  const { targetPath, shouldRouteWithHomeLayout } = chooseTarget(onboardingComplete);
  logInitializerFunnelEvent(FunnelEventStep.SPLASH_NAVIGATION_PATH_SET, { info: targetPath });
  if (shouldRouteWithHomeLayout) {
    replaceStartUp(HOME);
    await delay(350);
    // Without a connection, its notice has come over home meanwhile.
    if (router.canDismiss()) router.dismissAll();
    router.navigate(targetPath);
  } else {
    replaceStartUp(targetPath);
  }
  W2aManager.setIsLateAutoLoginAvailable(true);
  logInitializerFunnelEvent(FunnelEventStep.SPLASH_NAVIGATION_COMPLETED, { info: targetPath });
}

/** Nothing may leave the start-up screen beneath it, or going back would end there. */
function replaceStartUp(path: Href) {
  if (router.canDismiss()) router.dismissAll();
  router.replace(path);
}

function chooseTarget(onboardingComplete: boolean): QuickActionRoute {
  if (!onboardingComplete) {
    const { values } = getState().remoteConfig;
    return {
      targetPath: getInitialOnboardingPathname({ remoteConfig: values }),
      shouldRouteWithHomeLayout: false,
    };
  }
  const launchAction = getLaunchQuickAction();
  if (launchAction) return handleQuickActionNavigation(launchAction);
  const openedAddress = takeOpenedAddress();
  if (openedAddress) return { targetPath: openedAddress as Href & string, shouldRouteWithHomeLayout: true };
  return { targetPath: HOME, shouldRouteWithHomeLayout: false };
}
