export { default as BottomSheet, SheetLayer } from './bottom-sheet';
