/** A text field inside a sheet: the sheet makes room for its keyboard. */
export { BottomSheetTextInput as SheetTextInput } from '@gorhom/bottom-sheet';
