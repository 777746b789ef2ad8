import type { Href } from 'expo-router';
import type { OnboardingFlowStep, RemoteConfig } from '@/core/remote-config/schema';
import { ALL_ONBOARDING_ROUTES, DEFAULT_ONBOARDING_PATHNAME, ONBOARDING_STEP_ROUTES } from './constants';

type FlowSource = { remoteConfig: RemoteConfig };

const canonicalRoutes: readonly string[] = ALL_ONBOARDING_ROUTES;
const stepRoutes: readonly string[] = ONBOARDING_STEP_ROUTES;
const allScreens: OnboardingFlowStep[] = ALL_ONBOARDING_ROUTES.map((screen) => ({ screen }));

/** The configured flow. What an older version stored has none until the configuration has been fetched. */
export const getOnboardingFlow = ({ onboardingFlow }: RemoteConfig): RemoteConfig['onboardingFlow'] =>
  onboardingFlow ?? { activeFlow: 'v1', flows: {} };

/** The screens that remote configuration wants, in its order. A flow without any known screen is all of them. */
export function resolveOnboardingStepConfigs({ remoteConfig }: FlowSource): OnboardingFlowStep[] {
  const { activeFlow, flows } = getOnboardingFlow(remoteConfig);
  const known = (flows[activeFlow]?.steps ?? []).filter(({ screen }) => canonicalRoutes.includes(screen));
  if (!known.length) return allScreens;
  return known.filter(
    ({ screen }, index) =>
      known.findIndex((step) => step.screen === screen) === index &&
      (remoteConfig.hardRateWall || screen !== '/onboarding-hard-rate'),
  );
}

export function getInitialOnboardingPathname(source: FlowSource): Href & string {
  const first = resolveOnboardingStepConfigs(source)[0];
  return first ? (`/(onboarding)${first.screen}` as Href & string) : DEFAULT_ONBOARDING_PATHNAME;
}

/** The screen after this one, or null at the end of the flow. */
export function getNextOnboardingRoute(pathname: string, paths: string[]): string | null {
  const position = paths.indexOf(pathname);
  if (position >= 0) {
    const next = paths[position + 1];
    return next && next !== pathname ? next : null;
  }
  // A screen that the flow has dropped meanwhile leads to the next one that is still in it.
  const index = getOnboardingRouteIndex(pathname);
  if (index < 0) return null;
  return paths.find((path) => getOnboardingRouteIndex(path) > index) ?? paths.at(-1) ?? null;
}

export const getOnboardingRouteIndex = (pathname: string) => canonicalRoutes.indexOf(pathname);

export const isOnboardingStepRoute = (pathname: string) => stepRoutes.includes(pathname);

/** The number under which an explanation step is reported; the get-started screen does not count. */
export function getOnboardingStepIndex(pathname: string, paths: string[]): number | null {
  if (!isOnboardingStepRoute(pathname)) return null;
  const position = paths.indexOf(pathname);
  if (position < 0) return stepRoutes.indexOf(pathname) + 1;
  return paths[0] === '/onboarding-get-started' ? position : position + 1;
}
