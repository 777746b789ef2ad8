// biome-ignore lint/plugin/wrapped-libraries: the one place that may.
import { Image as ExpoImage, ImageBackground as ExpoImageBackground } from 'expo-image';
import type { ComponentProps } from 'react';

/** A picture. Without a label it decorates: screen readers pass it by, since the text beside it says as much. */
export const Image = (props: ComponentProps<typeof ExpoImage>) => (
  <ExpoImage accessibilityLabel="" {...props} />
);

/** A picture with something drawn on it. */
export const ImageBackground = (props: ComponentProps<typeof ExpoImageBackground>) => (
  <ExpoImageBackground accessibilityLabel="" {...props} />
);
