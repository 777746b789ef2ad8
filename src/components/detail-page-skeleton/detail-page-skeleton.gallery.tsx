/*
 * Shows the skeleton in the gallery, standalone and embedded. The skeleton stretches to fill its
 * parent, so each state gives it a fixed height and cuts off what goes beyond.
 */
import { FullWidth, type Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { DetailPageSkeleton } from './detail-page-skeleton';

const gallery: Gallery = {
  title: 'DetailPageSkeleton',
  states: {
    'a whole page': () => (
      <FullWidth>
        <View height={852} style={{ overflow: 'hidden' }}>
          <DetailPageSkeleton />
        </View>
      </FullWidth>
    ),
    'in the frame of a page': () => (
      <FullWidth>
        <View height={600} style={{ overflow: 'hidden' }}>
          <DetailPageSkeleton embeddedInLayout />
        </View>
      </FullWidth>
    ),
  },
};

export default gallery;
