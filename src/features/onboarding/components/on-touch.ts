import type { GestureResponderEvent } from 'react-native';

/**
 * Lets a button act as soon as it is touched. A press that has no touch comes from a keyboard or Switch Access; any
 * other is the end of a touch that was answered already.
 */
export const onTouch = (act: () => void) => ({
  delayPressIn: 0,
  onPressIn: act,
  onPress: ({ nativeEvent }: GestureResponderEvent) => {
    if (!nativeEvent.changedTouches) act();
  },
});
