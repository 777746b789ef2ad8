import { LeafCycleIcon } from '@/design-system/icons/leaf-cycle-icon';
import { SunIcon } from '@/design-system/icons/sun-icon';
import type { Gallery } from '../gallery/gallery';
import { SheetOptionCard } from './sheet-option-card';

const gallery: Gallery = {
  title: 'SheetOptionCard',
  states: {
    SheetOptionCard: () => (
      <>
        <SheetOptionCard Icon={SunIcon} title="Take a Photo" subtitle="Use the camera" onPress={() => {}} />
        <SheetOptionCard Icon={LeafCycleIcon} title="Search" subtitle="Find it by name" onPress={() => {}} />
      </>
    ),
  },
};

export default gallery;
