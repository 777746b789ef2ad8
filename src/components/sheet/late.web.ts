import { lazy, use } from 'react';
import { patiently } from '@/core/patiently';

// The libraries under the sheets are large: a browser fetches them for the first sheet, not for the first screen.
const load = () => patiently(() => import('./bottom-sheet'));

export const BottomSheet = lazy(load);
export const SheetLayer = lazy(() => load().then((module) => ({ default: module.SheetLayer })));

let loaded: ReturnType<typeof load> | undefined;

/** Recognising gestures comes with the same libraries. The screen that asks first waits for them. */
export function useGestures() {
  loaded ??= load();
  return use(loaded).gestures;
}
