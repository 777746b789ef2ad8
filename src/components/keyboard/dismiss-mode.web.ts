/** A browser's scroll view would take the focus at every scroll event, also when the page moves to the field by itself. */
export const keyboardDismissMode = 'none';
