import { createSelector } from '@reduxjs/toolkit';
import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { getOnboardingFlow, resolveOnboardingStepConfigs } from './flow';

const selectSteps = createSelector([selectRemoteConfig], ({ values }) =>
  resolveOnboardingStepConfigs({ remoteConfig: values }),
);
const selectPaths = createSelector([selectSteps], (steps) => steps.map(({ screen }) => screen));

/** The flow's screens with their settings, as remote configuration has them now. */
export const useOnboardingStepConfigs = () => useAppSelector(selectSteps);

export const useOnboardingPaths = () => useAppSelector(selectPaths);

/** How the flow wants this screen to behave; null when it isn't part of the flow. */
export const useOnboardingStepConfig = (pathname: string) =>
  useOnboardingStepConfigs().find(({ screen }) => screen === pathname) ?? null;

/** The flow in force, which also chooses the design of each screen. */
export const useActiveFlow = () => getOnboardingFlow(useAppSelector(selectRemoteConfig).values).activeFlow;
