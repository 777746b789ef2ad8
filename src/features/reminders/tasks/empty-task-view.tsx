/*
 * Fills the screen on a day without tasks. The garden and the reminders in the store decide
 * between four states, and the state picks the texts, the icon and what the button does. While an
 * empty list has not been read yet, a skeleton is drawn in place of a claim that might prove
 * wrong.
 */
import { StyleSheet } from 'react-native';
import { EmptyView, PlantListSkeleton, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { type TranslationKey, t } from '@/core/translations';
import { AlertRingIcon } from '@/design-system/icons/alert-ring-icon';
import { normalizedSizes } from '@/design-system/tokens';
import { selectMyGarden } from '@/features/my-garden/slice';
import { WeatherIcon } from '../icons/weather-icon';
import { selectReminders } from '../slice';
import { NextTaskButton } from './next-task-button';

type EmptyTaskViewProps = {
  isToday: boolean;
  topPadding: number;
  /** The day to jump to, when there is one from here. */
  nextTaskDate: Date | null;
  onAddTask: () => void;
  onAddPlant: () => void;
  onNextTaskPress: (date: Date) => void;
};

type Texts = { title: TranslationKey; description: TranslationKey; button: TranslationKey };

/**
 * The keys are the states worked out in `EmptyTaskView`, so a new state needs an entry here. `as
 * const` keeps the exact translation keys, while `satisfies` checks that each entry has all three
 * texts.
 */
const texts = {
  noPlant: {
    title: 'myGarden:tasks.noPlantTitle',
    description: 'myGarden:tasks.noPlantDescription',
    button: 'myGarden:tasks.addFirstPlant',
  },
  noTask: {
    title: 'myGarden:tasks.noTaskTitle',
    description: 'myGarden:tasks.noTaskDescription',
    button: 'myGarden:tasks.addFirstTask',
  },
  restToday: {
    title: 'myGarden:tasks.noTaskForTodayTitle',
    description: 'myGarden:tasks.noTaskForTodayDescription',
    button: 'myGarden:tasks.addTask',
  },
  otherDay: {
    title: 'myGarden:tasks.noTaskForThisDayTitle',
    description: 'myGarden:tasks.noTaskForThisDayDescription',
    button: 'myGarden:tasks.addTask',
  },
} as const satisfies Record<string, Texts>;

/** A day without tasks says why, and offers the next step. */
export function EmptyTaskView({
  isToday,
  topPadding,
  nextTaskDate,
  onAddTask,
  onAddPlant,
  onNextTaskPress,
}: EmptyTaskViewProps) {
  const { allGardenPlants, isGardenRead } = useAppSelector(selectMyGarden);
  const hasPlants = allGardenPlants.length > 0;
  const { reminders, areRemindersRead } = useAppSelector(selectReminders);
  const hasReminders = reminders.length > 0;
  // The order matters, as each case takes the earlier ones as ruled out. A garden with two plants
  // and no reminders gives 'noTask' on whatever day is shown; with one reminder, today gives
  // 'restToday' and tomorrow 'otherDay'.
  const state = !hasPlants ? 'noPlant' : !hasReminders ? 'noTask' : isToday ? 'restToday' : 'otherDay';
  // Just the two states that rest on an empty list have to wait for its flag. Once a plant and a
  // reminder are there, the texts are drawn whatever the flags say.
  if ((state === 'noPlant' && !isGardenRead) || (state === 'noTask' && !areRemindersRead)) {
    return (
      <View pt={topPadding}>
        <PlantListSkeleton />
      </View>
    );
  }
  const { title, description, button } = texts[state];
  const Icon = state === 'restToday' ? WeatherIcon : AlertRingIcon;

  return (
    <View flex={1}>
      <EmptyView
        picture={<Icon />}
        title={t(title)}
        description={t(description)}
        action={t(button)}
        onPress={state === 'noPlant' ? onAddPlant : onAddTask}
      />
      {nextTaskDate && (
        <View style={[styles.chip, { top: topPadding + normalizedSizes.size4 }]}>
          <NextTaskButton nextTaskDate={nextTaskDate} onPress={() => onNextTaskPress(nextTaskDate)} />
        </View>
      )}
    </View>
  );
}

/**
 * Floats over the empty view, so the button's coming and going doesn't shift the texts.
 */
const styles = StyleSheet.create({
  chip: { position: 'absolute', alignSelf: 'center' },
});
