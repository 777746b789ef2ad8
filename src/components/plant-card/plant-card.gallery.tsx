import { FullWidth, type Gallery } from '../gallery/gallery';
import { plantPicture } from '../gallery/gallery-pictures';
import { PlantCard } from './plant-card';

const nothing = () => {};

const monstera = {
  id: 1,
  commonName: 'Swiss Cheese Plant',
  scientificName: 'Monstera deliciosa',
  imageURL: plantPicture('monstera'),
};

const gallery: Gallery = {
  title: 'PlantCard',
  states: {
    'PlantCard, chevron': () => (
      <FullWidth>
        <PlantCard {...monstera} onPress={nothing} />
      </FullWidth>
    ),
    'PlantCard, options': () => (
      <FullWidth>
        <PlantCard {...monstera} variant="three-dot" onPress={nothing} />
      </FullWidth>
    ),
    'PlantCard, plus until it is in the garden': () => (
      <FullWidth>
        <PlantCard {...monstera} variant="circular-plus" onPress={nothing} />
      </FullWidth>
    ),
    'PlantCard, no control, no picture': () => (
      <FullWidth>
        <PlantCard commonName="Unknown Fern" variant="none" />
      </FullWidth>
    ),
  },
};

export default gallery;
