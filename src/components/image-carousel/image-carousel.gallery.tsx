/*
 * Shows the image carousel in the gallery with several pages and with none, and the dots without a
 * carousel. The carousel spans the screen, so its states are wrapped to get the full width.
 */
import { useEffect, useRef } from 'react';
import { colorTokens } from '@/design-system/tokens';
import { settings } from '@/platform/settings';
import { FullWidth, type Gallery } from '../gallery/gallery';
import { ImageCarousel } from './image-carousel';
import { Pagination, type PaginationHandle } from './pagination';

const photos = ['monstera', 'aloe-vera', 'lavender'].map((name) => `${settings.picturesUrl}/${name}.webp`);

function Dots() {
  const dots = useRef<PaginationHandle>(null);
  // Runs after mounting, when the ref is already filled, and lights the third of the four dots.
  useEffect(() => dots.current?.setActiveDotIndex(2), []);
  return <Pagination ref={dots} totalDotCount={4} activeDotColor={colorTokens.base.black} />;
}

const gallery: Gallery = {
  title: 'ImageCarousel',
  states: {
    'three pages': () => (
      <FullWidth>
        <ImageCarousel imageUrls={photos} />
      </FullWidth>
    ),
    'without pictures': () => (
      <FullWidth>
        <ImageCarousel imageUrls={[]} />
      </FullWidth>
    ),
    'Pagination on its own': Dots,
  },
};

export default gallery;
