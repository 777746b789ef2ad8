import { useState } from 'react';
import { normalizedSizes } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { SegmentedControls } from '../segmented-controls/segmented-controls';
import { Text } from '../text/text';
import { View } from '../view/view';
import { Slider } from './slider';

const units = [
  { id: 'cm', label: 'cm', min: 5, max: 50 },
  { id: 'in', label: 'in', min: 2, max: 20 },
];

function Humidity() {
  const [value, setValue] = useState<number>();
  return (
    <View space={normalizedSizes.size2}>
      <Slider aria-label="Humidity" start={40} onChange={setValue} />
      <Text center>{value === undefined ? 'Nothing reported yet' : `Reported: ${value}`}</Text>
    </View>
  );
}

function PotDiameter() {
  const [{ label, min, max }, setUnit] = useState(units[0]!);
  return (
    <View space={normalizedSizes.size4}>
      <SegmentedControls items={units} onChange={setUnit} />
      <Slider aria-label="Pot diameter" start={27.5} min={min} max={max} unit={label} />
    </View>
  );
}

const gallery: Gallery = {
  title: 'Slider',
  states: { 'percent, from 40': Humidity, 'a range that changes': PotDiameter },
};

export default gallery;
