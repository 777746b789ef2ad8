import { getState } from '@/core/app-store';
import { getInitialOnboardingPathname } from '@/features/onboarding/flow';

/** A link brings the application to the front, but never names a screen: outsiders must not choose one. */
export function redirectSystemPath({ initial }: { path: string; initial: boolean }): string {
  if (initial) return '/';
  try {
    const { analytics, remoteConfig } = getState();
    if (analytics.onboardingComplete) return '/home';
    return getInitialOnboardingPathname({ remoteConfig: remoteConfig.values });
  } catch {
    return '/';
  }
}
