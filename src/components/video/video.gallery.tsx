/*
 * Shows the gallery a film that fades in with its first frame, in a box whose hidden overflow cuts
 * it to the rounded corners.
 */
import { videoAssets } from '@/design-system/assets/video-assets';
import { normalizedSizes } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { Video } from './video';

const { size4, size48 } = normalizedSizes;

const gallery: Gallery = {
  title: 'Video',
  states: {
    Video: () => (
      <View height={size48} radius={size4} style={{ overflow: 'hidden' }}>
        <Video source={videoAssets.OnboardingStep1Video} fadeInOnReady />
      </View>
    ),
  },
};

export default gallery;
