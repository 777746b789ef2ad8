/*
 * Supplies the gallery with the two kinds of garden group card, filled from one group with
 * pictures and one without. The flags for saving and disabling are fixed props, so those states
 * stay as they are.
 */
import { ChangeGardenItem } from '../change-garden-item/change-garden-item';
import { GardenGroupCard } from '../garden-group-card/garden-group-card';
import { FullWidth, type Gallery } from './gallery';
import { plantPicture } from './gallery-pictures';

/**
 * `map` also hands over the index and the array, which `plantPicture` ignores because it takes the
 * name alone.
 */
const balcony = {
  id: '1',
  title: 'Balcony',
  plantCount: 5,
  images: ['lavender', 'monstera', 'aloe-vera'].map(plantPicture),
};
const empty = { id: '2', title: 'Kitchen', plantCount: 0 };
const nothing = () => {};

const gallery: Gallery = {
  title: 'Garden group cards',
  states: {
    // Without `onPress` a press takes the card's own way: it makes the group current and opens its
    // detail route.
    GardenGroupCard: () => <GardenGroupCard {...balcony} onAddPlant={nothing} />,
    'GardenGroupCard, empty group': () => <GardenGroupCard {...empty} onAddPlant={nothing} />,
    'GardenGroupCard while saving': () => (
      <GardenGroupCard {...balcony} onPress={nothing} onAddPlant={nothing} loading disabled />
    ),
    'GardenGroupCard, disabled': () => (
      <GardenGroupCard {...balcony} onPress={nothing} onAddPlant={nothing} disabled />
    ),
    ChangeGardenItem: () => (
      <FullWidth>
        <ChangeGardenItem {...balcony} />
      </FullWidth>
    ),
    'ChangeGardenItem, chevron, two pictures': () => (
      <FullWidth>
        <ChangeGardenItem {...balcony} images={balcony.images.slice(0, 2)} type="chevron" />
      </FullWidth>
    ),
    'ChangeGardenItem while moving': () => (
      <FullWidth>
        <ChangeGardenItem {...empty} onPress={nothing} isLoading />
      </FullWidth>
    ),
  },
};

export default gallery;
