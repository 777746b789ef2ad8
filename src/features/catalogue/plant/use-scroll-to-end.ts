import { useNavigation } from 'expo-router';
import { type RefObject, useEffect } from 'react';
import { Keyboard, type ScrollView } from 'react-native';
import { isAndroid } from '@/platform/os';

/** Keeps what is being written at the end of the page above the keyboard. */
export function useScrollToEnd(scrollViewRef: RefObject<ScrollView | null>) {
  const navigation = useNavigation();
  useEffect(() => {
    const event = isAndroid ? 'keyboardDidShow' : 'keyboardWillShow';
    const subscription = Keyboard.addListener(event, () => {
      if (navigation.isFocused()) scrollViewRef.current?.scrollToEnd();
    });
    return () => subscription.remove();
  }, [navigation, scrollViewRef]);

  return () => setTimeout(() => scrollViewRef.current?.scrollToEnd(), 100);
}
