import { useEffect } from 'react';
import { RadioactiveIcon } from '@/design-system/icons/radioactive-icon';
import { SafeIcon } from '@/design-system/icons/safe-icon';
import { prefetchSuggestions } from '@/features/home/prefetch';
import { Articles } from '../articles/articles';
import type { Gallery } from '../gallery/gallery';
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
