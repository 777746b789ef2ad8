import { flowers } from './plants/flowers';
import { indoorPlants } from './plants/indoor';
import { kitchenPlants } from './plants/kitchen';
import { succulents } from './plants/succulents';
import { trees, weeds } from './plants/wild';
import type { Plant } from './types';

export { diseases } from './diseases';
export { harvestPlants } from './harvest';
export { mushrooms } from './mushrooms';
export { quizzes } from './quizzes';
export { articles, tips } from './reading';
export type { Plant } from './types';

export const plants: Plant[] = [
  ...indoorPlants,
  ...succulents,
  ...flowers,
  ...kitchenPlants,
  ...trees,
  ...weeds,
];

/** The tutorial asks for its example by the number that it has in the product's own catalogue. No list holds it. */
const examplePlant: Plant = { ...plants[0]!, id: 789 };

export const findPlant = (id: number) => [...plants, examplePlant].find((plant) => plant.id === id);

export interface Category {
  id: number;
  name: string;
  title: string;
  picture: string;
  holds: (plant: Plant) => boolean;
}

export const isHarmless = ({ toxicTo }: Plant) => !toxicTo;
const ofGroup = (group: Plant['group']) => (plant: Plant) => plant.group === group;

/** In the order of the home tab. */
export const categories: Category[] = [
  { id: 1, name: 'indoor', title: 'Indoor Plants', picture: 'category-indoor', holds: ofGroup('indoor') },
  { id: 2, name: 'flowers', title: 'Flowers', picture: 'category-flowers', holds: ofGroup('flower') },
  {
    id: 3,
    name: 'succulents',
    title: 'Succulents',
    picture: 'category-succulents',
    holds: ofGroup('succulent'),
  },
  { id: 4, name: 'kitchen', title: 'Kitchen Garden', picture: 'category-kitchen', holds: ofGroup('kitchen') },
  {
    id: 5,
    name: 'pet-safe',
    title: 'Safe for Pets',
    picture: 'category-pet-safe',
    holds: (plant) =>
      isHarmless(plant) &&
      (plant.group === 'indoor' || plant.group === 'succulent' || plant.group === 'flower'),
  },
  {
    id: 6,
    name: 'easy',
    title: 'Easy Care',
    picture: 'category-easy',
    holds: ({ traits, group }) => traits.care === 'easy' && group !== 'weed' && group !== 'tree',
  },
  { id: 7, name: 'trees', title: 'Trees', picture: 'category-trees', holds: ofGroup('tree') },
  { id: 8, name: 'weeds', title: 'Weeds', picture: 'category-weeds', holds: ofGroup('weed') },
];

export interface Tag {
  key: string;
  title: string;
  multiSelect: boolean;
  /** A plant has to fit every chosen value, where otherwise one will do. */
  needsAll?: true;
  values: { key: string; title: string; picture?: string; fits: (plant: Plant) => boolean }[];
}

/** What the plant finder asks for. */
export const tags: Tag[] = [
  {
    key: 'light',
    title: 'Light',
    multiSelect: false,
    values: [
      { key: 'low', title: 'Shade', picture: 'tag-shade', fits: ({ traits }) => traits.light === 'low' },
      {
        key: 'indirect',
        title: 'Bright room',
        picture: 'tag-bright',
        fits: ({ traits }) => traits.light !== 'sun',
      },
      { key: 'sun', title: 'Full sun', picture: 'tag-sun', fits: ({ traits }) => traits.light === 'sun' },
    ],
  },
  {
    key: 'care',
    title: 'Care',
    multiSelect: true,
    values: [
      { key: 'easy', title: 'Easy', fits: ({ traits }) => traits.care === 'easy' },
      { key: 'moderate', title: 'Some attention', fits: ({ traits }) => traits.care === 'moderate' },
      { key: 'demanding', title: 'A challenge', fits: ({ traits }) => traits.care === 'demanding' },
    ],
  },
  {
    key: 'size',
    title: 'Size',
    multiSelect: true,
    values: [
      { key: 'small', title: 'Fits on a sill', fits: ({ traits }) => traits.size === 'small' },
      { key: 'medium', title: 'Medium', fits: ({ traits }) => traits.size === 'medium' },
      { key: 'large', title: 'Fills a corner', fits: ({ traits }) => traits.size === 'large' },
    ],
  },
  {
    key: 'safety',
    title: 'Safe for',
    multiSelect: true,
    needsAll: true,
    values: [
      { key: 'pets', title: 'Pets', fits: isHarmless },
      { key: 'people', title: 'Children', fits: ({ toxicTo }) => toxicTo !== 'everybody' },
    ],
  },
];
