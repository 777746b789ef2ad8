import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoSource, type VideoViewProps } from 'expo-video';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { PlayerView } from './player-view';

type VideoProps = Omit<VideoViewProps, 'player' | 'style'> & {
  source: VideoSource;
  loop?: boolean;
  autoPlay?: boolean;
  /** Given, it alone decides whether the video plays. */
  play?: boolean;
  fadeInOnReady?: boolean;
  onVideoEnd?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A silent moving picture without controls that fills its frame. */
export function Video({
  source,
  loop = true,
  autoPlay = true,
  play,
  fadeInOnReady = false,
  onVideoEnd,
  onFirstFrameRender,
  style = styles.fill,
  ...view
}: VideoProps) {
  const player = useVideoPlayer(source, (created) => {
    created.loop = loop;
    created.muted = true;
  });
  useEventListener(player, 'playToEnd', () => onVideoEnd?.());

  // Not in the set-up above: a browser has nothing to play until the view is there.
  const isPlaying = play ?? autoPlay;
  useEffect(() => (isPlaying ? player.play() : player.pause()), [isPlaying, player]);

  const [isReady, setIsReady] = useState(false);
  const showFirstFrame = () => {
    setIsReady(true);
    onFirstFrameRender?.();
  };

  return (
    <Animated.View style={[style, styles.fading, { opacity: isReady || !fadeInOnReady ? 1 : 0 }]}>
      <PlayerView
        contentFit="cover"
        nativeControls={false}
        // Android's usual surface lies outside of the page: it neither fades nor keeps to round corners.
        surfaceType="textureView"
        {...view}
        player={player}
        style={styles.fill}
        onFirstFrameRender={showFirstFrame}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  fading: { transitionProperty: 'opacity', transitionDuration: 250 },
});
