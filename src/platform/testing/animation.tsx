import { View } from 'react-native';
import type { AnimationProps } from '../animation';

export type { AnimationProps };

export function Animation({ style }: AnimationProps) {
  return <View style={style} testID="animation" />;
}
