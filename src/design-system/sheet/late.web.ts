import { lazy } from 'react';

// The library under the sheets is large: a browser fetches it for the first sheet, not for the first screen.
const load = () => import('./bottom-sheet');

export const BottomSheet = lazy(load);
export const SheetLayer = lazy(() => load().then((module) => ({ default: module.SheetLayer })));
