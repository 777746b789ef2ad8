/** react-native-web takes all scrolling for a drag, also a browser's own to the field that has the focus. */
export const keyboardDismissMode = 'none';
