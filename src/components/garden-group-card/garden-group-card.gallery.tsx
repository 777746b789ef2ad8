/*
 * Supplies the gallery with the garden group card in its plain, empty, saving and disabled states.
 */
import type { Gallery } from '../gallery/gallery';
import { plantPicture } from '../gallery/gallery-pictures';
import { GardenGroupCard } from './garden-group-card';

const balcony = {
  id: '1',
  title: 'Balcony',
  plantCount: 5,
  images: ['lavender', 'monstera', 'aloe-vera'].map(plantPicture),
};

/**
 * Leaves out `images`, so the thumbnail stack falls back to an empty list and shows its
 * placeholder in all three slots.
 */
const empty = { id: '2', title: 'Kitchen', plantCount: 0 };

const nothing = () => {};

const gallery: Gallery = {
  title: 'GardenGroupCard',
  states: {
    // Without `onPress`, a press makes the group current and opens it.
    GardenGroupCard: () => <GardenGroupCard {...balcony} onAddPlant={nothing} />,
    'GardenGroupCard, empty group': () => <GardenGroupCard {...empty} onAddPlant={nothing} />,
    'GardenGroupCard while saving': () => (
      <GardenGroupCard {...balcony} onPress={nothing} onAddPlant={nothing} loading disabled />
    ),
    'GardenGroupCard, disabled': () => (
      <GardenGroupCard {...balcony} onPress={nothing} onAddPlant={nothing} disabled />
    ),
  },
};

export default gallery;
