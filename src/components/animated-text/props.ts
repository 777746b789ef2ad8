import type { StyleProp, TextStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export type AnimatedTextProps = {
  text: SharedValue<string>;
  /** What a screen reader says in place of the changing text. */
  'aria-label'?: string;
  multiline?: boolean;
  style?: StyleProp<TextStyle>;
};
