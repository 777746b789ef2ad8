import type { OnboardingFlowStep, RemoteConfig } from '@/core/remote-config/schema';
import { makeStore } from '@/store/make-store';
import { isFooterVisible } from './components/footer';
import { ALL_ONBOARDING_PATHNAMES, ALL_ONBOARDING_ROUTES } from './constants';
import {
  getInitialOnboardingPathname,
  getNextOnboardingRoute,
  getOnboardingStepIndex,
  resolveOnboardingStepConfigs,
} from './flow';

const builtIn = makeStore().getState().remoteConfig.values;
// What a version without flows left behind.
const { onboardingFlow: _, ...older } = builtIn;
const stored = older as RemoteConfig;
const intro = '/onboarding-intro';
const start = '/onboarding-get-started';
const [step1, step2, step3] = ['/onboarding-step-1', '/onboarding-step-2', '/onboarding-step-3'] as const;
const rate = '/onboarding-hard-rate';

function configure(steps: (string | OnboardingFlowStep)[], hardRateWall = false): RemoteConfig {
  const records = steps.map((step) => (typeof step === 'string' ? { screen: step } : step));
  return {
    ...builtIn,
    hardRateWall,
    onboardingFlow: { activeFlow: 'v3', flows: { v3: { steps: records } } },
  };
}

describe('the screens of a flow', () => {
  it.each([
    { flow: 'none configured', config: builtIn, screens: [start], first: start },
    { flow: 'none stored', config: stored, screens: ALL_ONBOARDING_ROUTES },
    { flow: 'an unknown one', config: configure([]), screens: ALL_ONBOARDING_ROUTES, first: intro },
    { flow: 'nothing known', config: configure(['/Home', `${start}/`]), screens: ALL_ONBOARDING_ROUTES },
    { flow: 'another order', config: configure([step3, '/home', start]), screens: [step3, start] },
    { flow: 'a rating, not wanted', config: configure([start, rate]), screens: [start] },
    { flow: 'a rating, wanted', config: configure([start, rate], true), screens: [start, rate] },
    { flow: 'only an unwanted rating', config: configure([rate]), screens: [], first: start },
  ])('$flow: $screens', ({ config, screens, first = screens[0] }) => {
    const steps = resolveOnboardingStepConfigs({ remoteConfig: config });
    expect(steps.map(({ screen }) => screen)).toEqual(screens);
    expect(getInitialOnboardingPathname({ remoteConfig: config })).toBe(`/(onboarding)${first}`);
  });

  it('keeps the first record of a screen named twice', () => {
    const twice = [{ screen: step2, autoNavigate: true }, step1, { screen: step2, autoNavigate: false }];
    const steps = resolveOnboardingStepConfigs({ remoteConfig: configure(twice) });
    expect(steps).toEqual([{ screen: step2, autoNavigate: true }, { screen: step1 }]);
  });
});

it.each([
  { from: start, paths: [start], next: null },
  { from: start, paths: [], next: null },
  { from: start, paths: [step3, start, step1], next: step1 },
  { from: step2, paths: [start, step1, step3], next: step3 }, // dropped from the flow meanwhile
  { from: rate, paths: [start, step1], next: step1 },
  { from: '/onboarding-login', paths: [start, step1], next: null },
])('after $from in $paths comes $next', ({ from, paths, next }) => {
  expect(getNextOnboardingRoute(from, paths)).toBe(next);
});

it.each([
  { screen: step1, paths: [start, step1, step2], number: 1 },
  { screen: step2, paths: [start, step1, step2], number: 2 },
  { screen: step1, paths: [intro, start, step1], number: 3 },
  { screen: step1, paths: [step2, step1], number: 2 },
  { screen: step3, paths: [start, step1], number: 3 },
  { screen: rate, paths: [start, rate], number: null },
])('$screen is number $number of $paths', ({ screen, paths, number }) => {
  expect(getOnboardingStepIndex(screen, paths)).toBe(number);
});

const everywhere = [step1, step2, step3, '/onboarding-step-4', rate];
it.each([
  { flow: 'v1', shownOn: [start, ...everywhere] },
  { flow: 'v2', shownOn: everywhere },
  { flow: 'v3', shownOn: [start, ...everywhere] },
  { flow: 'v4', shownOn: [start, ...everywhere] },
  { flow: 'v5', shownOn: [...everywhere, '/onboarding-notification'] },
])('flow $flow has its button in the footer of $shownOn', ({ flow, shownOn }) => {
  const screens = [...ALL_ONBOARDING_PATHNAMES, '/webview', '/home'];
  expect(screens.filter((pathname) => isFooterVisible(pathname, flow))).toEqual(shownOn);
});
