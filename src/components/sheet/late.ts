/*
 * Passes on the sheets and their gestures at once, with nothing to wait for.
 */
import { gestures } from './bottom-sheet';

export { default as BottomSheet, SheetLayer } from './bottom-sheet';
export const useGestures = () => gestures;
