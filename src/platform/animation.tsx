/*
 * Loads a Lottie document and plays it, with an empty view of the same style in its place until
 * then. After a failed load the empty view stays.
 */
import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface AnimationProps {
  /** Loads a Lottie document, as `animationAssets` does. */
  source: () => Promise<{ default: object }>;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Plays an animation from the moment it is shown. */
export function Animation({ source, loop = true, style }: AnimationProps) {
  const [document, setDocument] = useState<object>();

  // Another `source` function loads again, so callers should pass a stable one: an inline arrow is
  // new at each render.
  useEffect(() => {
    source()
      .then((loaded) => setDocument(loaded.default))
      .catch((error) => console.warn('The animation does not load:', error));
  }, [source]);

  if (!document) return <View style={style} />;
  return <LottieView autoPlay loop={loop} source={document as AnimationObject} style={style} />;
}
