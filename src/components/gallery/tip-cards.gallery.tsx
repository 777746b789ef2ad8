/*
 * Supplies the gallery with the card for questions and the gardening tip in two forms. Both tips
 * share one text, so they differ only in picture and width. The narrow one sets its width through
 * `viewProps`, which go over the card's own box.
 */
import { normalize } from '@/design-system/tokens/size-rule';
import { AskBotanistCard } from '../ask-botanist-card/ask-botanist-card';
import { GardeningTipCard } from '../gardening-tip-card/gardening-tip-card';
import type { Gallery } from './gallery';
import { plantPicture } from './gallery-pictures';

const tip = {
  title: 'Water in the morning, not at noon',
  description:
    'Leaves dry during the day, the soil keeps more of the water, and your plants start the hot hours with full roots. In the evening damp leaves invite mildew.',
};

const gallery: Gallery = {
  title: 'Tip cards',
  states: {
    AskBotanistCard: () => <AskBotanistCard />,
    GardeningTipCard: () => <GardeningTipCard {...tip} imageURL={plantPicture('aloe-vera')} />,
    'GardeningTipCard, narrow, without its picture': () => (
      <GardeningTipCard {...tip} viewProps={{ width: normalize(300) }} />
    ),
  },
};

export default gallery;
