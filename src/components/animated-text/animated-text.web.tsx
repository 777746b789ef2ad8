import { useRef } from 'react';
import { Text } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import type { AnimatedTextProps } from './props';

/** Animated properties do not reach the text of a browser's field, so it goes straight into the page. */
export function AnimatedText({ text, multiline, ...props }: AnimatedTextProps) {
  const line = useRef<Text>(null);
  useAnimatedReaction(
    () => text.get(),
    (shown) => {
      const element = line.current as unknown as HTMLElement | null;
      if (element) element.textContent = shown;
    },
    [text],
  );
  return <Text ref={line} numberOfLines={multiline ? undefined : 1} {...props} />;
}
