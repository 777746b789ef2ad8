import { normalizedSizes } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { SectionBadge } from './section-badge';

const gallery: Gallery = {
  title: 'SectionBadge',
  states: {
    SectionBadge: () => (
      <View row space={normalizedSizes.size2}>
        {['Overview', 'Care Guide', 'FAQ'].map((text) => (
          <SectionBadge key={text} text={text} />
        ))}
      </View>
    ),
  },
};

export default gallery;
