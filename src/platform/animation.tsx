import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationProps {
  /** A Lottie document. */
  source: object;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Plays an animation from the moment it is shown. */
export function Animation({ source, loop = true, style }: AnimationProps) {
  return <LottieView autoPlay loop={loop} source={source as AnimationObject} style={style} />;
}
