import { useState } from 'react';
import { Button } from '@/design-system/controls/button';
import type { Gallery } from '@/design-system/gallery';
import { View } from '@/design-system/primitives/view';
import { ErrorBoundary } from './error-boundary';

const error = new Error('Shown in the gallery');

function Failing() {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) throw new Error('Failed while drawing');
  return <Button title="Fail while drawing" onPress={() => setHasFailed(true)} />;
}

const gallery: Gallery = {
  title: 'ErrorBoundary',
  states: {
    'after a screen has failed': () => (
      <View height={640}>
        <ErrorBoundary error={error} />
      </View>
    ),
    'instead of the application': Failing,
  },
};

export default gallery;
