import { FullWidth, type Gallery } from '../gallery/gallery';
import { plantPicture } from '../gallery/gallery-pictures';
import { ChangeGardenItem } from './change-garden-item';

const balcony = {
  id: '1',
  title: 'Balcony',
  plantCount: 5,
  images: ['lavender', 'monstera', 'aloe-vera'].map(plantPicture),
};

const empty = { id: '2', title: 'Kitchen', plantCount: 0 };

const nothing = () => {};

const gallery: Gallery = {
  title: 'ChangeGardenItem',
  states: {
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
