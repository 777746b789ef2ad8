import type { Gallery } from '@/design-system/gallery';
import { View } from '@/design-system/primitives/view';
import { DetailPageSkeleton } from './detail-page-skeleton';

const gallery: Gallery = {
  title: 'DetailPageSkeleton',
  states: {
    'a whole page': () => (
      <View mx={-16} height={852} style={{ overflow: 'hidden' }}>
        <DetailPageSkeleton />
      </View>
    ),
    'in the frame of a page': () => (
      <View mx={-16} height={600} style={{ overflow: 'hidden' }}>
        <DetailPageSkeleton embeddedInLayout />
      </View>
    ),
  },
};

export default gallery;
