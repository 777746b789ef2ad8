/*
 * Puts three looks of the badge side by side in one row: ready, disabled and loading.
 */
import type { Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { BadgeButton } from './badge-button';

const gallery: Gallery = {
  title: 'BadgeButton',
  states: {
    BadgeButton: () => (
      <View row>
        <BadgeButton title="Edit" />
        <BadgeButton title="Edit" disabled />
        <BadgeButton title="Edit" loading />
      </View>
    ),
  },
};

export default gallery;
