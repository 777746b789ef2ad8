import { router } from 'expo-router';
import { getState } from '@/core/app-store';
import { ALL_ONBOARDING_PATHNAMES } from '@/features/onboarding/constants';
import { getInitialOnboardingPathname } from '@/features/onboarding/flow';
import { checkIfUpdateNeeded } from './force-update/check-if-update-needed';

const ONBOARDING = new Set<string>(ALL_ONBOARDING_PATHNAMES);

/** A link brings the application to the front, but never names a screen: outsiders must not choose one. */
export function redirectSystemPath({ initial }: { path: string; initial: boolean }): string {
  if (initial) return '/';
  try {
    const { analytics, remoteConfig } = getState();
    // Start-up is still choosing the first screen.
    if (!analytics.isAppInitialized) return '/';
    // No link leads round the update.
    if (checkIfUpdateNeeded()) return '/force-update';
    if (!analytics.onboardingComplete)
      return getInitialOnboardingPathname({ remoteConfig: remoteConfig.values });
    if (!ONBOARDING.has(analytics.currentPathname ?? '')) return '/home';
    // It counts as complete from its second page on. The router would open home above it, and Back lead into it again.
    router.dismissTo('/(tabs)/home');
    return '';
  } catch {
    return '/';
  }
}
