import { useState } from 'react';
import { normalizedSizes } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { Text } from '../text/text';
import { View } from '../view/view';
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
