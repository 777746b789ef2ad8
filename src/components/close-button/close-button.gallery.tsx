import { useState } from 'react';
import { colorTokens } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { NoCameraPermission } from '../no-camera-permission/no-camera-permission';
import { PagerButton } from '../pager-button/pager-button';
import { View } from '../view/view';
import { CloseButton } from './close-button';

function Tabs({ names }: { names: string[] }) {
  const [selected, setSelected] = useState(names[0]);
  return (
    <View row role="tablist">
      {names.map((name) => (
        <PagerButton
          key={name}
          text={name}
          isSelected={name === selected}
          onPress={() => setSelected(name)}
        />
      ))}
    </View>
  );
}

const gallery: Gallery = {
  title: 'Close button',
  states: {
    'on a dark page': () => (
      <View height={72} color={colorTokens.foreground.mediumEmphasis}>
        <CloseButton />
      </View>
    ),
    'in other colours': () => (
      <View height={72}>
        <CloseButton
          tintColor={colorTokens.primary.default}
          circleColor={colorTokens.componentColors.badge.primaryBadge.bg}
        />
      </View>
    ),
    'page tabs': () => <Tabs names={['Plants', 'Groups', 'A name too long for its tab']} />,
    'without the camera': () => (
      <View height={560}>
        <NoCameraPermission />
      </View>
    ),
  },
};

export default gallery;
