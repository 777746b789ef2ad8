import { useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface AnimationProps {
  /** Loads a Lottie document, as `animationAssets` does. */
  source: () => Promise<{ default: object }>;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Plays an animation from the moment it is shown. The player comes with the first animation. */
export function Animation({ source, loop = true, style }: AnimationProps) {
  const stage = useRef<View>(null);

  useEffect(() => {
    let isShown = true;
    let remove = () => {};
    Promise.all([import('lottie-web/build/player/lottie_light'), source()])
      .then(([{ default: lottie }, { default: document }]) => {
        if (!isShown) return;
        const player = lottie.loadAnimation({
          // In a browser the view is the element itself.
          container: stage.current as unknown as HTMLElement,
          // The player writes into the document, which other players read too.
          animationData: structuredClone(document),
          loop,
          autoplay: true,
        });
        remove = () => player.destroy();
      })
      .catch((error) => console.warn('The animation does not play:', error));
    return () => {
      isShown = false;
      remove();
    };
  }, [source, loop]);

  return <View ref={stage} style={style} />;
}
