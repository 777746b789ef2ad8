import { type ComponentProps, use } from 'react';
import { persistently } from '@/core/patiently';

type Sheets = typeof import('./bottom-sheet');

let sheets: Sheets | undefined;
let loading: Promise<Sheets> | undefined;

/** The libraries under the sheets are large: a browser fetches them after the first screen, or for the first sheet. */
export function loadSheets() {
  loading ??= persistently(() => import('./bottom-sheet')).then((module) => {
    sheets = module;
    return module;
  });
  return loading;
}

// Waiting for a promise, even one that is long fulfilled, hides everything around the component for a moment.
const useSheets = () => sheets ?? use(loadSheets());

export function BottomSheet(props: ComponentProps<Sheets['default']>) {
  const { default: Sheet } = useSheets();
  return <Sheet {...props} />;
}

export function SheetLayer(props: ComponentProps<Sheets['SheetLayer']>) {
  const { SheetLayer: Layer } = useSheets();
  return <Layer {...props} />;
}

/** Recognising gestures comes with the same libraries. The screen that asks first waits for them. */
export const useGestures = () => useSheets().gestures;
