/*
 * Shows the calendar in two states: one that keeps its own selection, and one whose date is held
 * by the caller and can be moved on by a button.
 */
import { useState } from 'react';
import { dayjs } from '@/core/dates';
import { normalizedSizes } from '@/design-system/tokens';
import { Button } from '../button/button';
import { FullWidth, type Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { WeekCalendar } from './week-calendar';

function Steered() {
  // Starts in a later week than today's. By the third press at the latest the date is past the
  // thirty days from this week's Monday, so the strip has to grow.
  const [date, setDate] = useState(() => dayjs().add(9, 'day').toDate());
  return (
    <View space={normalizedSizes.size4}>
      <FullWidth>
        <WeekCalendar selectedDate={date} onDateSelect={setDate} />
      </FullWidth>
      <Button title="Ten days on" onPress={() => setDate(dayjs(date).add(10, 'day').toDate())} />
    </View>
  );
}

const gallery: Gallery = {
  title: 'WeekCalendar',
  states: {
    'on its own': () => (
      <FullWidth>
        <WeekCalendar onDateSelect={() => {}} />
      </FullWidth>
    ),
    'with a day of its caller': Steered,
  },
};

export default gallery;
