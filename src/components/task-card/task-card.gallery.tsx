import { dayjs } from '@/core/dates';
import { PinLocationIcon } from '@/design-system/icons/pin-location-icon';
import { normalizedSizes } from '@/design-system/tokens';
import { CareTask } from '@/features/reminders/constants';
import type { Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { TaskCard } from './task-card';

const inDays = (days: number) => dayjs().add(days, 'day').toISOString();

const gallery: Gallery = {
  title: 'Task card',
  states: {
    'to be ticked': () => (
      <TaskCard
        care="watering"
        type="selectable"
        estimatedNextTaskDate={inDays(3)}
        nextTaskDate={inDays(7)}
        onCardPress={() => {}}
      />
    ),
    done: () => <TaskCard care="misting" type="selectable" checked nextTaskDate={inDays(2)} />,
    'every kind of care': () => (
      <View space={normalizedSizes.size2}>
        {Object.values(CareTask).map((care) => (
          <TaskCard key={care} care={care} subtitle="Select" onCardPress={() => {}} />
        ))}
      </View>
    ),
    'repeat cycle': () => <TaskCard care="fertilizing" repeatCycleText="Every 2 weeks" type="none" />,
    'its own icon and title': () => (
      <TaskCard
        Icon={PinLocationIcon}
        title="Location"
        subtitle="Where does it grow?"
        onCardPress={() => {}}
      />
    ),
    loading: () => (
      <TaskCard Icon={PinLocationIcon} title="Location" subtitle="Where does it grow?" isLoading />
    ),
  },
};

export default gallery;
