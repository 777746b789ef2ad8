import type { Gallery } from '../gallery/gallery';
import { plantPicture } from '../gallery/gallery-pictures';
import { View } from '../view/view';
import { CategoryItem } from './category-item';

const nothing = () => {};

const gallery: Gallery = {
  title: 'CategoryItem',
  states: {
    CategoryItem: () => (
      <View row>
        <CategoryItem title="Indoor Plants" image={plantPicture('monstera')} onSelect={nothing} />
        <CategoryItem title="Without a picture" onSelect={nothing} />
      </View>
    ),
  },
};

export default gallery;
