import type { ComponentType } from 'react';

/** What is fetched apart from the start, in the order in which a user is likely to open it. */
const features = {
  home: () => import('@/features/home'),
  identification: () => import('@/features/identification'),
  catalogue: () => import('@/features/catalogue'),
  'my-garden': () => import('@/features/my-garden'),
  reminders: () => import('@/features/reminders'),
  'ask-botanist': () => import('@/features/ask-botanist'),
  account: () => import('@/features/account'),
  tools: () => import('@/features/tools'),
  onboarding: () => import('@/features/onboarding'),
  gallery: () => import('./gallery/gallery'),
};

export type FeatureName = keyof typeof features;
type Feature<Name extends FeatureName> = Awaited<ReturnType<(typeof features)[Name]>>;
export type ScreenName<Name extends FeatureName> = keyof Feature<Name> & string;

const fetched: { [Name in FeatureName]?: object } = {};

export async function fetchFeature(name: FeatureName) {
  fetched[name] ??= await features[name]();
}

export const findScreen = (feature: FeatureName, screen: string) =>
  (fetched[feature] as Record<string, ComponentType> | undefined)?.[screen];

/** The first screen of a new user is not asked for again, and the gallery is for those who build this. */
export const featuresToPrefetch = (Object.keys(features) as FeatureName[]).filter(
  (name) => name !== 'onboarding' && name !== 'gallery',
);
