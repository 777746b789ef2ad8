import type { Gallery } from '@/design-system/gallery';
import { SafeIcon } from '@/features/plant-detail/icons/safe-icon';
import { RadioactiveIcon } from '../section-cards/radioactive-icon';
import { Articles } from './articles';
import { ToxicityInfo } from './toxicity-info';

const people = { title: 'People', subtitle: 'Safe to touch', Icon: <SafeIcon /> };
const animals = { title: 'Animals', subtitle: 'Toxic to cats and dogs', Icon: <RadioactiveIcon /> };
const birds = { title: 'Birds', subtitle: 'Not known', Icon: <SafeIcon /> };

const gallery: Gallery = {
  title: 'Toxicity cards',
  states: {
    'two side by side': () => <ToxicityInfo contents={[people, animals]} />,
    'more than fit': () => <ToxicityInfo contents={[people, animals, birds]} />,
    'Articles, as home suggests them': () => <Articles />,
  },
};

export default gallery;
