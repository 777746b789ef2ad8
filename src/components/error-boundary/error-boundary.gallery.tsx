/*
 * Shows the error screen in the gallery in two ways: drawn directly with a sample error, and
 * reached by a component that really throws.
 */
import { useState } from 'react';
import { Button } from '../button/button';
import { FullWidth, type Gallery } from '../gallery/gallery';
import { sheetHost } from '../sheet/sheet-host';
import { View } from '../view/view';
import { ErrorBoundary } from './error-boundary';

/**
 * Created once outside the component, so redrawing the gallery keeps the same object and does not
 * report it again.
 */
const error = new Error('Shown in the gallery');

function Broken(): never {
  throw new Error('Failed while drawing');
}

function Failing() {
  // Turns true on the press and stays so; it tells the host when to draw the throwing component.
  const [hasFailed, setHasFailed] = useState(false);
  // Fails outside of the gallery, which would catch it.
  sheetHost.useHosted(Broken, hasFailed);
  return <Button title="Fail while drawing" onPress={() => setHasFailed(true)} />;
}

const gallery: Gallery = {
  title: 'ErrorBoundary',
  states: {
    'after a screen has failed': () => (
      <FullWidth>
        <View height={640}>
          <ErrorBoundary error={error} />
        </View>
      </FullWidth>
    ),
    'instead of the application': Failing,
  },
};

export default gallery;
