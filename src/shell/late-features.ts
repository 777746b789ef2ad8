import { type ComponentType, createElement, lazy, useState } from 'react';
import { persistently } from '@/core/patiently';

type MainFeatures = typeof import('./main-features')['mainFeatures'];
type Features = { [Name in keyof MainFeatures]: ReturnType<MainFeatures[Name]> } & {
  onboarding: typeof import('@/features/onboarding');
};
export type FeatureName = keyof Features;
export type ScreenName<Name extends FeatureName> = keyof Features[Name] & string;

const fetched: Partial<Features> = {};

/** The welcome comes in a file of its own, which a user who has seen it never fetches. */
export async function fetchFeature(name: FeatureName) {
  if (fetched[name]) return;
  const feature =
    name === 'onboarding'
      ? await import('@/features/onboarding')
      : (await import('./main-features')).mainFeatures[name]();
  Object.assign(fetched, { [name]: feature });
}

export const findScreen = (feature: FeatureName, screen: string) =>
  (fetched[feature] as Record<string, ComponentType> | undefined)?.[screen];

/** Something that lies over all screens, yet is fetched with its feature. Draw it within a `Suspense`. */
export function lateComponent<Name extends FeatureName, Component extends ScreenName<Name>>(
  feature: Name,
  component: Component,
) {
  const Late = lazy(async () => {
    await persistently(() => fetchFeature(feature));
    return { default: findScreen(feature, component)! };
  });
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each, as its module loads
  function Found(props: object) {
    // A lazy component shows nothing for some frames, even when all it waits for is there.
    const [Component] = useState(() => findScreen(feature, component) ?? Late);
    return createElement(Component, props);
  }
  return Found as Features[Name][Component] & ComponentType;
}
