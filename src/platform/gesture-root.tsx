/** Gestures are recognised below this. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
