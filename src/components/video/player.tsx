import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { type ApplicationState, onAppStateChange } from '@/platform/app-state';
import { PlayerView } from './player-view';
import type { PlayerProps, VideoPart } from './video';

export default function Player({
  source,
  loop = true,
  autoPlay = true,
  play,
  part,
  fadeInOnReady = false,
  onVideoEnd,
  onFirstFrameRender,
  ...view
}: PlayerProps) {
  const player = useVideoPlayer(source, (created) => {
    created.loop = loop;
    created.muted = true;
  });
  useEventListener(player, 'playToEnd', () => onVideoEnd?.());

  // Not in the set-up above: a browser has nothing to play until the view is there.
  const isPlaying = play ?? autoPlay;
  useEffect(() => (isPlaying ? player.play() : player.pause()), [isPlaying, player]);
  usePart(player, part);

  // When anything covers the application, even a question, expo-video halts the film for good (`onAppBackgrounded`).
  const playOn = useEffectEvent((state: ApplicationState) => {
    // One that has yet to load has no duration.
    const end = Math.min((!loop && player.duration) || Infinity, part?.endSeconds ?? Infinity);
    if (state === 'active' && isPlaying && end - player.currentTime > NEAR_SECONDS) player.play();
  });
  useEffect(() => onAppStateChange((state) => playOn(state)), []);

  const [isReady, setIsReady] = useState(false);
  const showFirstFrame = () => {
    setIsReady(true);
    onFirstFrameRender?.();
  };

  return (
    <Animated.View style={[styles.fading, { opacity: isReady || !fadeInOnReady ? 1 : 0 }]}>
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

const LOOK_MS = 50;
/** A film comes to rest about so far from where it should. */
const NEAR_SECONDS = 0.1;

/** Looks at the clock itself: a browser's player reports the time only a few times a second. */
function usePart(player: VideoPlayer, { startSeconds, endSeconds }: Partial<VideoPart> = {}) {
  useEffect(() => {
    if (startSeconds === undefined || endSeconds === undefined) return;
    if (startSeconds > 0) {
      player.currentTime = startSeconds;
      player.play();
    }
    const watch = setInterval(() => {
      const late = player.currentTime - endSeconds;
      if (late < 0) return;
      clearInterval(watch);
      player.pause();
      // On a slow phone the next part may have begun to show by now.
      if (late > NEAR_SECONDS) player.currentTime = endSeconds;
    }, LOOK_MS);
    return () => clearInterval(watch);
  }, [player, startSeconds, endSeconds]);
}

const styles = StyleSheet.create({
  // Without a least height of its own, or a browser would draw a film beyond a frame that is lower than the film.
  fill: { flex: 1, minHeight: 0 },
  fading: { flex: 1, transitionProperty: 'opacity', transitionDuration: 250 },
});
