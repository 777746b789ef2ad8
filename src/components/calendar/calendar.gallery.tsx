import { useState } from 'react';
import type { Gallery } from '@/design-system/gallery';
import { Text } from '@/design-system/primitives/text';
import { View } from '@/design-system/primitives/view';
import { normalizedSizes } from '@/design-system/tokens';
import { Calendar } from './calendar';

function Vacation() {
  const [range, setRange] = useState('Choose two days');
  return (
    <View space={normalizedSizes.size4}>
      <Calendar onDateRangeSelected={(start, end) => setRange(`${start} to ${end ?? '…'}`)} />
      <Text center>{range}</Text>
    </View>
  );
}

const gallery: Gallery = { title: 'Calendar', states: { 'a range of days': Vacation } };

export default gallery;
