import { useState } from 'react';
import { colorPrimitives, normalizedSizes } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { Switch } from './switch';

const { size4 } = normalizedSizes;

function Switches() {
  const [isToggled, setIsToggled] = useState(true);
  const toggle = () => setIsToggled(!isToggled);
  return (
    <View row centerX space={size4}>
      <Switch isToggled={isToggled} onChange={toggle} />
      <Switch isToggled={!isToggled} onChange={toggle} />
      <Switch isToggled toggleSize={normalizedSizes.size6} onColor={colorPrimitives.green500} />
    </View>
  );
}

const gallery: Gallery = {
  title: 'Switch',
  states: {
    Switch: Switches,
  },
};

export default gallery;
