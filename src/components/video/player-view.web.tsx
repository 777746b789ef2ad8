import { VideoView, type VideoViewProps } from 'expo-video';
import { type ComponentType, type Ref, useEffect, useEffectEvent, useRef } from 'react';

type Handle = { nativeRef: { current: HTMLVideoElement } };

// The library's browser types ask for a narrower player than its hook gives, and leave the handle out.
const View = VideoView as unknown as ComponentType<VideoViewProps & { ref: Ref<Handle> }>;

/** Reports the first frame by itself: expo-video misses it when the video begins to load before it listens. */
export function PlayerView({ onFirstFrameRender, ...props }: VideoViewProps) {
  const view = useRef<Handle>(null);
  const report = useEffectEvent(() => onFirstFrameRender?.());

  const { player } = props;
  useEffect(() => {
    const video = view.current!.nativeRef.current;
    const onReady = () => report();
    if (video.readyState >= video.HAVE_CURRENT_DATA) return onReady();
    // Not "loadeddata": that is over when the player, taking on its view, goes back to the start of a loaded video.
    video.addEventListener('canplay', onReady, { once: true });
    return () => video.removeEventListener('canplay', onReady);
  }, [player]);

  return <View ref={view} {...props} />;
}
