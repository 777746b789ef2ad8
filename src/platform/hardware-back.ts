import { BackHandler } from 'react-native';

/** Asks `handler` first when the back button is pressed; true means that it has dealt with it. */
export function onHardwareBack(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
