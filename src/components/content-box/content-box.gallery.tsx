/*
 * Shows the box in the gallery with a title, an icon and a text.
 */
import { LeafCycleIcon } from '@/design-system/icons/leaf-cycle-icon';
import type { Gallery } from '../gallery/gallery';
import { ContentBox } from './content-box';

/**
 * Kept as one plain string, so the box styles it itself.
 */
const mix = 'Loose potting soil with bark and perlite, so that water never stands.';

const gallery: Gallery = {
  title: 'ContentBox',
  states: {
    ContentBox: () => (
      <ContentBox title="Soil" Icon={<LeafCycleIcon />}>
        {mix}
      </ContentBox>
    ),
  },
};

export default gallery;
