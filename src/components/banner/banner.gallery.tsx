/*
 * Shows a resting banner and one whose subtitle changes. In `ChangingBanner` each press raises the
 * count, so "3 plants need you" becomes "4 plants need you", and the new string replays the
 * subtitle's animation.
 */
import { useState } from 'react';
import { WaterIcon } from '@/design-system/icons/water-icon';
import { normalizedSizes } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { Banner } from './banner';

const waterIcon = <WaterIcon width={normalizedSizes.size8} height={normalizedSizes.size8} />;

function ChangingBanner() {
  const [count, setCount] = useState(3);
  return (
    <Banner
      title="Tasks for today"
      subtitle={`${count} plants need you`}
      icon={waterIcon}
      animateSubtitle
      onClick={() => setCount(count + 1)}
    />
  );
}

const gallery: Gallery = {
  title: 'Banner',
  states: {
    Banner: () => <Banner title="Your garden is thriving" subtitle="Nothing to do today" icon={waterIcon} />,
    'Banner, pressable, with a subtitle that changes': ChangingBanner,
  },
};

export default gallery;
