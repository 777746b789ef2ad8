import { useEffect } from 'react';
import type { Gallery } from '@/design-system/gallery';
import { prefetchSuggestions } from '@/features/home/prefetch';
import { SafeIcon } from '@/features/plant-detail/icons/safe-icon';
import { RadioactiveIcon } from '../section-cards/radioactive-icon';
import { Articles } from './articles';
import { ToxicityInfo } from './toxicity-info';

const people = { title: 'People', subtitle: 'Safe to touch', Icon: <SafeIcon /> };
const animals = { title: 'Animals', subtitle: 'Toxic to cats and dogs', Icon: <RadioactiveIcon /> };
const birds = { title: 'Birds', subtitle: 'Not known', Icon: <SafeIcon /> };

function SuggestedArticles() {
  useEffect(() => void prefetchSuggestions(), []);
  return <Articles />;
}

const gallery: Gallery = {
  title: 'Toxicity cards',
  states: {
    'two side by side': () => <ToxicityInfo contents={[people, animals]} />,
    'more than fit': () => <ToxicityInfo contents={[people, animals, birds]} />,
    'Articles, as home suggests them': SuggestedArticles,
  },
};

export default gallery;
