import { normalizedSizes } from '@/design-system/tokens';
import { FullWidth, type Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { Checkbox } from './checkbox';
import { CheckboxTitle } from './checkbox-title';

const nothing = () => {};

const gallery: Gallery = {
  title: 'Checkbox',
  states: {
    'unchecked, checked, with an error': () => (
      <View row space={normalizedSizes.size4}>
        <Checkbox onChange={nothing} />
        <Checkbox checked onChange={nothing} />
        <Checkbox hasError onChange={nothing} />
        <Checkbox hasError checked onChange={nothing} />
      </View>
    ),
    CheckboxTitle: () => (
      <FullWidth>
        <View>
          <CheckboxTitle label="The plant is a different one" onChange={nothing} />
          <CheckboxTitle
            label="The description does not fit"
            onChange={nothing}
            textProps={{ variant: 'callout', weight: 'regular' }}
          />
        </View>
      </FullWidth>
    ),
  },
};

export default gallery;
