import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isAndroid } from '@/platform/os';

/** iOS tells before the keyboard moves, Android only afterwards. */
const events = isAndroid
  ? ({ show: 'keyboardDidShow', hide: 'keyboardDidHide' } as const)
  : ({ show: 'keyboardWillShow', hide: 'keyboardWillHide' } as const);

export function useKeyboard() {
  const [isKeyboardVisible, setIsKeyboardVisible] = useState(false);
  useEffect(() => {
    const show = Keyboard.addListener(events.show, () => setIsKeyboardVisible(true));
    const hide = Keyboard.addListener(events.hide, () => setIsKeyboardVisible(false));
    return () => {
      show.remove();
      hide.remove();
    };
  }, []);
  return { isKeyboardVisible };
}

/** How much of the screen the keyboard covers on Android; 0 on iOS, where a sheet moves out of its way. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!isAndroid) return;
    const show = Keyboard.addListener(events.show, ({ endCoordinates }) => setHeight(endCoordinates.height));
    const hide = Keyboard.addListener(events.hide, () => setHeight(0));
    return () => {
      show.remove();
      hide.remove();
    };
  }, []);
  return height;
}
