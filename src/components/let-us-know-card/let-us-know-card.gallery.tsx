import type { Gallery } from '../gallery/gallery';
import { LetUsKnowCard } from './let-us-know-card';

const gallery: Gallery = {
  title: 'LetUsKnowCard',
  states: {
    LetUsKnowCard: () => <LetUsKnowCard />,
  },
};

export default gallery;
