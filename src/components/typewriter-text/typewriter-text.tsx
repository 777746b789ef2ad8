import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import {
  cancelAnimation,
  Easing,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { colorTokens, fontFace, fonts } from '@/design-system/tokens';
import { AnimatedText } from '../animated-text/animated-text';
import { Text } from '../text/text';
import { View } from '../view/view';
import { writingTime } from './writing-time';

type TypewriterTextProps = {
  textContent?: string;
  duration?: number;
  durationByChar?: number;
  style?: StyleProp<TextStyle>;
};

/** Writes its text out from the beginning, once. Plain text only: the botanist's answers, in Markdown, do it themselves. */
export function TypewriterText({ textContent = '', duration, durationByChar, style }: TypewriterTextProps) {
  const progress = useSharedValue(0);
  const written = useDerivedValue(() =>
    textContent.slice(0, Math.round(progress.get() * textContent.length)),
  );

  useEffect(() => {
    cancelAnimation(progress);
    const time = writingTime(textContent, duration, durationByChar);
    progress.set(withTiming(1, { duration: time, easing: Easing.linear }));
  }, [textContent, duration, durationByChar, progress]);

  return (
    <View>
      {/* Keeps the room that the whole text will need: a text field does not grow with animated text. */}
      <Text aria-hidden style={[styles.text, style, styles.room]}>
        {textContent}
      </Text>
      <AnimatedText
        multiline
        text={written}
        aria-label={textContent}
        style={[styles.text, style, StyleSheet.absoluteFill]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...fontFace(), ...fonts.body2, color: colorTokens.foreground.highEmphasis },
  room: { opacity: 0 },
});
