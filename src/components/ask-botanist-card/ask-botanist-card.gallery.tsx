/*
 * Shows the card in a single state, as it takes no props.
 */
import type { Gallery } from '../gallery/gallery';
import { AskBotanistCard } from './ask-botanist-card';

const gallery: Gallery = {
  title: 'AskBotanistCard',
  states: {
    AskBotanistCard: () => <AskBotanistCard />,
  },
};

export default gallery;
