import { SunbornIcon } from '@/design-system/icons/sunborn-icon';
import { normalizedSizes } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { PlantCareCard } from './plant-care-card';

const gallery: Gallery = {
  title: 'PlantCareCard',
  states: {
    PlantCareCard: () => (
      <View space={normalizedSizes.size2}>
        <PlantCareCard title="Light" subtitle="Bright, indirect" Icon={<SunbornIcon />} hasChevron />
        <PlantCareCard title="Without an icon" subtitle="And without a chevron" />
      </View>
    ),
  },
};

export default gallery;
