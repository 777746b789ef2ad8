import type { Gallery } from '../gallery/gallery';
import { plantPicture } from '../gallery/gallery-pictures';
import { SpotlightCard } from './spotlight-card';

const gallery: Gallery = {
  title: 'SpotlightCard',
  states: {
    SpotlightCard: () => (
      <SpotlightCard
        subtitle="Plant care"
        title="Why leaves turn yellow, and what helps"
        imageSource={plantPicture('aloe-vera')}
      />
    ),
  },
};

export default gallery;
