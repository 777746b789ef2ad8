/*
 * Shows the carousel in the gallery with entries picked to try its edge cases: a title too long
 * for its line, a missing title, a missing picture and one that fails to load. One state echoes
 * the id of the pressed entry below the list; the other has a single entry and neither title nor
 * handler.
 */
import { useState } from 'react';
import type { Gallery } from '../gallery/gallery';
import { plantPicture } from '../gallery/gallery-pictures';
import { Text } from '../text/text';
import { HorizontalCarousel } from './horizontal-carousel';

/**
 * Seven entries fill two columns of three and leave one entry in the third.
 */
const items = [
  { title: 'Monstera', subtitle: 'Monstera deliciosa', imageUrl: plantPicture('monstera') },
  { title: 'Tomato', subtitle: 'Solanum lycopersicum', imageUrl: plantPicture('tomato') },
  { title: 'A name that is too long for its line', subtitle: 'Without a picture' },
  { subtitle: 'Its picture fails', imageUrl: '/pictures/none.webp' },
  { title: 'Basil', subtitle: 'Ocimum basilicum', imageUrl: plantPicture('basil') },
  { title: 'Rose', subtitle: 'Rosa', imageUrl: plantPicture('rose') },
  { title: 'Lavender', subtitle: 'Lavandula', imageUrl: plantPicture('lavender') },
].map((entry, index) => ({ id: 100 + index, ...entry }));

function Pressed() {
  // Undefined until the first press. The ids start at 100, so the truth test below never meets a
  // zero.
  const [id, setId] = useState<number>();
  return (
    <>
      <HorizontalCarousel title="Common problems" items={items} onPress={setId} />
      <Text center>{id ? `Pressed: ${id}` : 'Press one'}</Text>
    </>
  );
}

const gallery: Gallery = {
  title: 'HorizontalCarousel',
  states: {
    'three columns': Pressed,
    'one entry, without a title': () => <HorizontalCarousel items={items.slice(0, 1)} />,
  },
};

export default gallery;
