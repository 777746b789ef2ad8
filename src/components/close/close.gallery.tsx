/*
 * Shows the close button in the gallery with its default colours, inside a row.
 */
import type { Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { Close } from './close';

const gallery: Gallery = {
  title: 'Close',
  states: {
    Close: () => (
      <View row>
        <Close />
      </View>
    ),
  },
};

export default gallery;
