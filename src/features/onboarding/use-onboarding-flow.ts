import { usePathname } from 'expo-router';
import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { resolveOnboardingStepConfigs } from './flow';

/** The flow as remote configuration has it now, and where in it the user is. */
export function useOnboardingFlow() {
  const pathname = usePathname();
  const remoteConfig = useAppSelector(selectRemoteConfig).values;
  const steps = resolveOnboardingStepConfigs({ remoteConfig });
  return {
    pathname,
    steps,
    paths: steps.map(({ screen }) => screen),
    currentStep: steps.find(({ screen }) => screen === pathname) ?? null,
    activeFlow: remoteConfig.onboardingFlow.activeFlow,
    autoNavigateTimeout: remoteConfig.onboardingAutoNavigateTimeout,
  };
}
