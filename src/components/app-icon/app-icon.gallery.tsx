/*
 * Shows the application mark twice in a row: the default drawing at an explicit size, and the
 * gradient drawing at the component's own default size.
 */
import { normalizedSizes } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { AppIcon } from './app-icon';

const { size4, size24 } = normalizedSizes;

const gallery: Gallery = {
  title: 'AppIcon',
  states: {
    AppIcon: () => (
      <View row space={size4}>
        <AppIcon size={size24} />
        <AppIcon variant="withGradient" />
      </View>
    ),
  },
};

export default gallery;
