/** A browser recognises gestures anywhere, so start-up is spared the library for it. */
export { View as GestureRoot } from 'react-native';
