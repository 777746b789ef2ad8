/*
 * Shows the carousel with three pages and with none, and its pagination dots alone. The pictures
 * are gradients built in code, so no network is needed.
 */
import { useEffect, useRef } from 'react';
import { FullWidth, type Gallery } from '../gallery';
import { colorTokens } from '../tokens';
import { ImageCarousel } from './image-carousel';
import { Pagination, type PaginationHandle } from './pagination';

/**
 * Encoding is required because a bare # would end the data and start a URL fragment: #7FCB92 has
 * to travel as %237FCB92.
 */
const drawn = (from: string, to: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="393" height="356"><defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="393" height="356" fill="url(#g)"/></svg>`,
  )}`;

function Dots() {
  const dots = useRef<PaginationHandle>(null);
  // The handle exists only after mounting, so the active dot is set from an effect and not during
  // render.
  useEffect(() => dots.current?.setActiveDotIndex(2), []);
  return <Pagination ref={dots} totalDotCount={4} activeDotColor={colorTokens.base.black} />;
}

const gallery: Gallery = {
  title: 'ImageCarousel',
  states: {
    'three pages': () => (
      <FullWidth>
        <ImageCarousel
          imageUrls={[drawn('#7FCB92', '#184D2B'), drawn('#FDF08B', '#E8B40A'), drawn('#FDCED4', '#DB234C')]}
        />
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
