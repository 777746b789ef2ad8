import type { Gallery } from '@/design-system/gallery';
import { View } from '@/design-system/primitives/view';
import { ErrorBoundary } from './error-boundary';

const error = new Error('Shown in the gallery');

const gallery: Gallery = {
  title: 'ErrorBoundary',
  states: {
    'after a screen has failed': () => (
      <View height={640}>
        <ErrorBoundary error={error} />
      </View>
    ),
  },
};

export default gallery;
