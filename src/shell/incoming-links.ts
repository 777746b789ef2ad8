import { closeSheets } from '@/components/sheet/close-sheets';
import { getState } from '@/core/app-store';
import { getInitialOnboardingPathname } from '@/features/onboarding/flow';
import { checkIfUpdateNeeded } from './force-update/check-if-update-needed';

/** A link brings the application to the front, but never names a screen: outsiders must not choose one. */
export function redirectSystemPath({ initial }: { path: string; initial: boolean }): string {
  if (initial) return '/';
  try {
    const { analytics, remoteConfig } = getState();
    // Start-up is still choosing the first screen.
    if (!analytics.isAppInitialized) return '/';
    closeSheets();
    // No link leads round the update.
    if (checkIfUpdateNeeded()) return '/force-update';
    return analytics.onboardingComplete
      ? '/home'
      : getInitialOnboardingPathname({ remoteConfig: remoteConfig.values });
  } catch {
    return '/';
  }
}
