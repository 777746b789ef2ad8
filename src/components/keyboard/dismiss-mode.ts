/** For pages below a text field: dragging them puts the keyboard away. */
export const keyboardDismissMode = 'on-drag';
