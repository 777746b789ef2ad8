/*
 * Builds the settings screen of one plant out of several hooks. useSettingsPlant settles which
 * plant it is, and its `gardenPlant` is the switch for the rest: its ids feed the group, the
 * reminders and the removal, and when it is null the panels and buttons that need the garden are
 * left out. Reminders and open care share one task sheet, kept at the end of the page outside the
 * scrolling part. Leaving happens in two ways, after a task is saved or after the plant is retired
 * or removed.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, ChangeGardenItem, Header, TaskCard, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { leavePage, useLeaveAfterWait } from '@/core/leave-page';
import { t } from '@/core/translations';
import { WaterIcon } from '@/design-system/icons/water-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { PlantDetailPage } from '@/features/catalogue/constants';
import { formatRepeatInterval } from '@/features/catalogue/plant/care-guide/format-repeat-interval';
import { useTaskSheet } from '@/features/catalogue/plant/care-guide/use-task-sheet';
import { setSelectedPage } from '@/features/catalogue/plant/slice';
import { CalendarReminderToggle } from '@/features/reminders/calendar/calendar-reminder-toggle';
import { CreateTaskModal } from '@/features/reminders/create-task-modal';
import { usePlantCare } from '@/features/reminders/use-plant-care';
import { useWaterCalculatorModal } from '@/features/tools/water-calculator/modal-provider';
import { setWaterCalculatorPlant } from '@/features/tools/water-calculator/slice';
import { getPreviews } from '../garden-lists';
import { selectGroupOfPlant } from '../slice';
import { PlantLocator } from './plant-locator';
import { SettingsPanel } from './settings-panel';
import { useLeaveGarden } from './use-leave-garden';
import { useSettingsPlant } from './use-settings-plant';

/** Everything about one plant of the garden: its group, its reminders, its place, and the way out of the garden. */
export function PlantSettings() {
  // Holds on to the catalogue id of the first render, so the page keeps its plant when another
  // record is loaded. Name and images come from the matching record, or else from the garden list.
  const plant = useSettingsPlant();
  const { gardenPlant } = plant;
  // Without a garden plant the id is undefined. The result may be missing, and then the group
  // panel is not drawn.
  const group = useAppSelector((state) => selectGroupOfPlant(state, gardenPlant?.groupId));
  // `reminders` already exist and open for editing; `openCare` lists kinds of care that can still
  // be added. A press on the first passes the whole reminder, a press on the second just the kind.
  const { reminders, openCare } = usePlantCare(gardenPlant?.plantId);
  const { sheetRef, selectedReminderId, handleEditTask, handleAddTask, handleCreateTaskSheetClose } =
    useTaskSheet(plant);
  // `leaving` is set once the user has confirmed and cleared when the server has answered.
  // Meanwhile the chosen button shows loading and the other is disabled, so retiring and removing
  // cannot run side by side.
  const { leaving, handleDeletePlant } = useLeaveGarden(gardenPlant?.plantId);
  const { openWaterCalculator } = useWaterCalculatorModal();
  const leaveAfterWait = useLeaveAfterWait();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();

  // Puts this plant into the calculator before opening it; otherwise it would open with whichever
  // plant was there last. The slice wants the number as `id`, while the hook calls it
  // `catalogueId`: for ?id=42 the plant is passed on with id 42.
  const calculateWater = () => {
    dispatch(setWaterCalculatorPlant({ ...plant, id: plant.catalogueId }));
    openWaterCalculator();
  };
  // Runs when the sheet has saved a task. The sheet is closed first, and leaving the page is
  // handed to leaveAfterWait.
  const handleSubmitCompleted = () => {
    handleCreateTaskSheetClose();
    leaveAfterWait(() => {
      // Chosen before the page is left, so that the plant's detail page has the care guide
      // selected by the time it is seen again.
      dispatch(setSelectedPage(PlantDetailPage.CARE_GUIDE));
      leavePage();
    });
  };

  return (
    <View flex={1} color={colorTokens.surface.backgroundPrimary}>
      <Header withBottomBorder backVisible center={t('common:settings')} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + normalizedSizes.size5 }]}
      >
        {group && (
          <SettingsPanel title={t('plantDetail:careSettings.plantGroup')}>
            <ChangeGardenItem
              type="chevron"
              id={String(group.id)}
              title={group.name}
              plantCount={group.count}
              images={getPreviews(group)}
              style={styles.group}
            />
          </SettingsPanel>
        )}
        {reminders.length > 0 && (
          <SettingsPanel title={t('plantDetail:careSettings.schedule')}>
            {reminders.map((reminder) => (
              <TaskCard
                key={reminder._id ?? reminder.reminderType}
                care={reminder.reminderType}
                repeatCycleText={formatRepeatInterval(reminder.repeatInterval)}
                onCardPress={() => handleEditTask(reminder)}
              />
            ))}
          </SettingsPanel>
        )}
        {gardenPlant && openCare.length > 0 && (
          <SettingsPanel title={t('plantDetail:careGuide.optimalCare')}>
            {openCare.map((care) => (
              <TaskCard key={care} care={care} onCardPress={() => handleAddTask(care)} />
            ))}
          </SettingsPanel>
        )}
        <SettingsPanel title={t('plantDetail:careSettings.settings')}>
          <TaskCard
            Icon={WaterIcon}
            title={t('plantDetail:careSettings.waterCalculator.title')}
            subtitle={t('plantDetail:careSettings.waterCalculator.subtitle')}
            onCardPress={calculateWater}
          />
          {gardenPlant && <PlantLocator catalogueId={plant.catalogueId} gardenPlant={gardenPlant} />}
          <View pt={normalizedSizes.size2}>
            <CalendarReminderToggle />
          </View>
        </SettingsPanel>
        {gardenPlant && (
          <View>
            <Button
              variant="secondaryButton"
              title={t('plantDetail:careSettings.retire')}
              titleColor={colorTokens.componentColors.buttons.primaryButton.fg3}
              loading={leaving === 'retire'}
              disabled={leaving === 'remove'}
              onPress={() => handleDeletePlant('retire')}
            />
            <Button
              title={t('plantDetail:careSettings.remove')}
              loading={leaving === 'remove'}
              disabled={leaving === 'retire'}
              onPress={() => handleDeletePlant('remove')}
            />
          </View>
        )}
      </ScrollView>
      <CreateTaskModal
        sheetRef={sheetRef}
        selectedReminderId={selectedReminderId}
        onDismiss={handleCreateTaskSheetClose}
        onSubmitCompleted={handleSubmitCompleted}
      />
    </View>
  );
}

/**
 * `padding` covers the four sides, but the screen overrides the bottom one with the safe area
 * inset added, which keeps the last button clear of the phone's edge.
 */
const styles = StyleSheet.create({
  content: { padding: normalizedSizes.size5, gap: normalizedSizes.size6 },
  group: { borderWidth: 1, borderRadius: normalizedSizes.size3 },
});
