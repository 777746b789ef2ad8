import { type ComponentType, lazy, useState } from 'react';

/** The screens of every feature that has been fetched. */
const screens: Record<string, ComponentType> = {};

export async function fetchScreens(loadFeature: () => Promise<object>) {
  Object.assign(screens, await loadFeature());
}

/** A screen whose feature is fetched when the first of its screens opens, if not before, and stays from then on. */
export function lateScreen<Name extends string>(
  loadFeature: () => Promise<Record<Name, ComponentType>>,
  name: Name,
) {
  const Late = lazy(async () => ({ default: (await loadFeature())[name] as ComponentType }));
  return () => <LateScreen name={name} Late={Late} />;
}

function LateScreen({ name, Late }: { name: string; Late: ComponentType }) {
  // A lazy component shows nothing for some frames, even when all it waits for is there.
  const [Screen] = useState(() => screens[name] ?? Late);
  return <Screen />;
}
