import type { VideoSource, VideoViewProps } from 'expo-video';
import { type ComponentType, lazy, Suspense } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { patiently } from '@/core/patiently';

export type VideoPart = { startSeconds: number; endSeconds: number };

type VideoProps = Omit<VideoViewProps, 'player' | 'style'> & {
  source: VideoSource;
  loop?: boolean;
  autoPlay?: boolean;
  /** Given, it alone decides whether the video plays. */
  play?: boolean;
  /** Plays from here to there and stands still; another part goes on from its own start. */
  part?: VideoPart;
  fadeInOnReady?: boolean;
  onVideoEnd?: () => void;
  style?: StyleProp<ViewStyle>;
};
export type PlayerProps = Omit<VideoProps, 'style'>;

// A page does without its film where the player cannot be had.
const Player = lazy<ComponentType<PlayerProps>>(() =>
  patiently(() => import('./player')).catch(() => ({ default: () => null })),
);

/** A silent moving picture without controls that fills its frame. The player comes with the first one. */
export function Video({ style = styles.fill, ...props }: VideoProps) {
  return (
    <View style={style}>
      <Suspense>
        <Player {...props} />
      </Suspense>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
