import { useEffect, useRef } from 'react';
import {
  Keyboard,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  TextInput,
  type View,
} from 'react-native';
import { normalize } from '@/design-system/tokens/size-rule';

/** How far below the top of the scroll area a field may lie once the keyboard is up. */
const LOWEST_TOP = normalize(130, 'height');
/** The window needs a moment to make room for the keyboard. */
const SETTLING_MS = 50;

/** Scrolls the field that is typed into above the keyboard. */
export function useFocusedFieldInView() {
  const container = useRef<View>(null);
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const scrollFocusedInputIntoView = () => {
      const field = TextInput.State.currentlyFocusedInput();
      if (!field) return;
      container.current?.measureInWindow((_x, containerTop) => {
        field.measureInWindow((_fieldX, fieldTop) => {
          const overshoot = fieldTop - containerTop - LOWEST_TOP;
          if (overshoot > 0) scrollView.current?.scrollTo({ y: offset.current + overshoot, animated: true });
        });
      });
    };
    const subscription = Keyboard.addListener('keyboardDidShow', () => {
      clearTimeout(timer);
      timer = setTimeout(scrollFocusedInputIntoView, SETTLING_MS);
    });
    return () => {
      subscription.remove();
      clearTimeout(timer);
    };
  }, []);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
  };

  return { container, scrollView, onScroll };
}
