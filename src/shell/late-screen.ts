import { type ComponentType, lazy } from 'react';

/** A screen whose feature is fetched when the first of its screens opens, and stays from then on. */
export const lateScreen = <Name extends string>(
  loadFeature: () => Promise<Record<Name, ComponentType>>,
  name: Name,
) => lazy(async () => ({ default: (await loadFeature())[name] }));
