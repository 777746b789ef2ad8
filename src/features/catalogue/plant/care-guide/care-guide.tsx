/*
 * Builds a plant's care page from its reminders, the kinds of care still open to add, and general
 * advice. `usePlantCare` supplies the first two for the garden plant, and the cards' presses go to
 * the handlers of `useTaskSheet`, which open the one `CreateTaskModal` at the bottom. Ticking a
 * card goes straight to `completeTask` instead. Sections without content are left out, headings
 * included.
 */
import { StyleSheet } from 'react-native';
import {
  AskBotanistCard,
  CareRequirementsSection,
  LetUsKnowCard,
  SectionLayout,
  SteadyView,
  TaskCard,
  Text,
  View,
} from '@/components';
import { t } from '@/core/translations';
import { useNow } from '@/core/use-now';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { PestsAndDiseasesCarousel } from '@/features/identification/diagnose/pests-and-diseases-carousel';
import { completeTask } from '@/features/reminders/complete-task';
import { CreateTaskModal } from '@/features/reminders/create-task-modal';
import { getNextTaskDate, isDone } from '@/features/reminders/task-dates';
import { usePlantCare } from '@/features/reminders/use-plant-care';
import type { PlantDetailContent } from '../schemas';
import { calculateEstimatedReminder } from './calculate-estimated-reminder';
import { PlantStatus, type PlantStatusSummary } from './plant-status';
import { useTaskSheet } from './use-task-sheet';

type CareGuideProps = { plantDetail: PlantDetailContent; plantStatusSummary?: PlantStatusSummary };

/** What a plant needs, the reminders that the user keeps for it, and how well they have cared so far. */
export function CareGuide({ plantDetail, plantStatusSummary }: CareGuideProps) {
  // Undefined when the plant has no garden entry. `PlantStatus` is then left out, but the hooks
  // below still run, as React requires.
  const gardenId = plantDetail.gardenPlant?.plantId;
  // A reminder becomes a card that can be ticked, an entry of `openCare` a card that starts a new
  // task. The latter uses the care itself as key, so it must not repeat.
  const { reminders, openCare } = usePlantCare(gardenId);
  // One moment serves the whole render. The tick, the next date and the estimate on a card are all
  // worked out from it, so they can't disagree when a due time passes between two calls.
  const now = useNow();
  // `handleEditTask` is passed to a card only while its reminder isn't done, so a done card
  // doesn't open the sheet. The close handler runs on dismissal and forgets the task, so that the
  // next opening doesn't start from the old one.
  const { sheetRef, selectedReminderId, handleEditTask, handleAddTask, handleCreateTaskSheetClose } =
    useTaskSheet(plantDetail);
  // The first care of each kind adds a line to `PlantStatus`, and moves the tasks below it.
  const kindsDone = Object.values(plantStatusSummary?.counts ?? {}).filter(Boolean).length;

  // `shown` changes with the number of kinds done or of reminders. Counts of 4 waterings and 0
  // mistings make one kind, since zeros are filtered out; with three reminders that gives "1 3". A
  // fifth watering leaves it as it is, because no line is added.
  return (
    <SteadyView shown={`${kindsDone} ${reminders.length}`}>
      {gardenId && <PlantStatus summary={plantStatusSummary} />}
      {reminders.length > 0 && (
        <SectionLayout space={normalizedSizes.size3}>
          <Title text={t('plantDetail:careGuide.plantCare')} />
          {reminders.map((reminder) => (
            <TaskCard
              key={reminder._id ?? reminder.id}
              care={reminder.reminderType}
              type="selectable"
              checked={isDone(reminder, now)}
              completedAt={reminder.lastCompletedAt}
              nextTaskDate={getNextTaskDate(reminder, now)}
              estimatedNextTaskDate={calculateEstimatedReminder(reminder, now).toDate()}
              onCheckPress={() => completeTask(reminder._id)}
              onCardPress={isDone(reminder, now) ? undefined : () => handleEditTask(reminder)}
            />
          ))}
        </SectionLayout>
      )}
      <SectionLayout space={normalizedSizes.size4}>
        {openCare.length > 0 && (
          <View space={normalizedSizes.size3}>
            <Title text={t('plantDetail:careGuide.optimalCare')} />
            {openCare.map((care) => (
              <TaskCard
                key={care}
                care={care}
                subtitle={t('common:select')}
                style={styles.careToAdd}
                iconStyle={styles.whiteIcon}
                onCardPress={() => handleAddTask(care)}
              />
            ))}
          </View>
        )}
        {plantDetail.careRequirements && (
          <CareRequirementsSection requirements={plantDetail.careRequirements} />
        )}
        <AskBotanistCard />
        <PestsAndDiseasesCarousel />
      </SectionLayout>
      <LetUsKnowCard />
      <CreateTaskModal
        sheetRef={sheetRef}
        selectedReminderId={selectedReminderId}
        onDismiss={handleCreateTaskSheetClose}
      />
    </SteadyView>
  );
}

/**
 * Can stand below its use because `CareGuide` reads it only when rendering, after the module has
 * loaded.
 */
const Title = ({ text }: { text: string }) => (
  <Text role="heading" variant="body3" weight="semibold">
    {text}
  </Text>
);

const styles = StyleSheet.create({
  careToAdd: { borderWidth: 0, backgroundColor: colorTokens.secondary.default },
  whiteIcon: { backgroundColor: colorTokens.base.white },
});
