import { ScrollView } from 'react-native';
import { FullWidth, type Gallery } from '../gallery/gallery';
import { plantPicture } from '../gallery/gallery-pictures';
import { TrendingItem } from './trending-item';

const gallery: Gallery = {
  title: 'TrendingItem',
  states: {
    TrendingItem: () => (
      <FullWidth>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <TrendingItem
            id={1}
            name="Swiss Cheese Plant"
            imageUrl={plantPicture('monstera')}
            label="Popular"
          />
          <TrendingItem id={2} name="Aloe Vera" imageUrl={plantPicture('aloe-vera')} />
          <TrendingItem id={3} name="Lavender" imageUrl={plantPicture('lavender')} label="In season" />
        </ScrollView>
      </FullWidth>
    ),
  },
};

export default gallery;
