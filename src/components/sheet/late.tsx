import { gestures } from './bottom-sheet';

export { default as BottomSheet, SheetLayer } from './bottom-sheet';
export const useGestures = () => gestures;

/** A phone has the sheets' libraries from the start. */
export const loadSheets = async () => {};
