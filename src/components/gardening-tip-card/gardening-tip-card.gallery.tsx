/*
 * Supplies the gallery with the gardening tip card, once with a picture and once narrow without
 * one. Both share the same text, long enough to try the card's line limit, and the width goes in
 * through `viewProps`.
 */
import { normalize } from '@/design-system/tokens/size-rule';
import type { Gallery } from '../gallery/gallery';
import { plantPicture } from '../gallery/gallery-pictures';
import { GardeningTipCard } from './gardening-tip-card';

const tip = {
  title: 'Water in the morning, not at noon',
  description:
    'Leaves dry during the day, the soil keeps more of the water, and your plants start the hot hours with full roots. In the evening damp leaves invite mildew.',
};

const gallery: Gallery = {
  title: 'GardeningTipCard',
  states: {
    GardeningTipCard: () => <GardeningTipCard {...tip} imageURL={plantPicture('aloe-vera')} />,
    'GardeningTipCard, narrow, without its picture': () => (
      <GardeningTipCard {...tip} viewProps={{ width: normalize(300) }} />
    ),
  },
};

export default gallery;
