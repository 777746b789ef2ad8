import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import type { AnimatedTextProps } from './props';

const Field = Animated.createAnimatedComponent(TextInput);

/** A text that changes with an animation. Only a text field takes its text without drawing the screen again. */
export function AnimatedText({ text, style, ...props }: AnimatedTextProps) {
  // `text` is the native field's own property; the first one has to come as its default.
  const animatedProps = useAnimatedProps(
    () => ({ text: text.get(), defaultValue: text.get() }) as Partial<TextInputProps>,
  );
  return (
    <Field
      editable={false}
      allowFontScaling={false}
      underlineColorAndroid="transparent"
      animatedProps={animatedProps}
      style={[styles.field, style]}
      {...props}
    />
  );
}

// A text field brings paddings of its own.
const styles = StyleSheet.create({ field: { padding: 0, textAlignVertical: 'top' } });
