import type { Gallery } from '../gallery/gallery';
import { plantPicture } from '../gallery/gallery-pictures';
import { View } from '../view/view';
import { PlantToolsItem } from './plant-tools-item';

const nothing = () => {};

const gallery: Gallery = {
  title: 'PlantToolsItem',
  states: {
    PlantToolsItem: () => (
      <View row>
        <PlantToolsItem i18nTitleKey="lightMeter" icon={plantPicture('monstera')} onSelect={nothing} />
        <PlantToolsItem
          i18nTitleKey="diseaseIdentifier"
          icon={plantPicture('aloe-vera')}
          onSelect={nothing}
        />
      </View>
    ),
  },
};

export default gallery;
