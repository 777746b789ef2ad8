/*
 * Lists the garden's groups in a sheet and saves the plant into the one whose add button is
 * pressed. The component holds the refs of two sheets, this one and the progress sheet, and lends
 * both to useSaveToGroup, which shows and hides them. The cards only call save and reflect its
 * state. When the progress bar is full it calls finish, which reports a success if there is one by
 * then.
 */
import { type RefObject, useRef } from 'react';
import { GardenGroupCard, Sheet, type SheetHandle, Text, View } from '@/components';
import { catchUpOnSignIn } from '@/core/catch-up';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { getPreviews } from '../garden-lists';
import { AddGroupHeader } from './add-group-header';
import { GroupChoice } from './group-choice';
import { SavingToGardenProcessModal } from './saving-to-garden-process-modal';
import { useSaveToGroup } from './use-save-to-group';

/**
 * The ref belongs to the parent, which opens the sheet through it. The other props describe the
 * plant and go to the hook together.
 */
type SaveToGardenModalProps = {
  sheetRef: RefObject<SheetHandle | null>;
  /** The catalogue plant. */
  plantId?: number | string;
  /**
   * Needed for a save just as plantId is: without either of them a press on a card does nothing.
   */
  plantName?: string;
  plantImage?: string;
  onSuccess?: () => void;
};

/** Asks for the group of the garden that a catalogue plant goes to. */
export function SaveToGardenModal({ sheetRef, ...plant }: SaveToGardenModalProps) {
  const progressRef = useRef<SheetHandle>(null);
  const { savingGroupId, forgetSavingGroup, save, finish } = useSaveToGroup(plant, {
    groups: sheetRef,
    progress: progressRef,
  });
  // The id stays set after the request has ended and is forgotten on dismissal. The cards are thus
  // still disabled while the sheet slides away, and a late press can't start a second save.
  const isSaving = savingGroupId !== undefined;

  return (
    <>
      <Sheet
        ref={sheetRef}
        isModal
        snapPoints={['80%']}
        enableDynamicSizing={false}
        scrollEnabled
        showClose={false}
        closeOnBackdropPress={!isSaving}
        // Without anybody signed in there are no groups to choose from.
        onChange={(index) => index === 0 && void catchUpOnSignIn()}
        onDismiss={forgetSavingGroup}
      >
        <View space={normalizedSizes.size4}>
          <View centerX space={normalizedSizes.size1}>
            <Text role="heading" variant="headline3" weight="bold" center>
              {t('myGarden:chooseGarden.title')}
            </Text>
            <Text variant="body3" center color={colorTokens.foreground.mediumEmphasis}>
              {t('myGarden:chooseGarden.description')}
            </Text>
          </View>
          <AddGroupHeader />
          <GroupChoice
            space={normalizedSizes.size4}
            renderGroup={(group) => {
              // A group's id may be a number, while savingGroupId is a string. Without the
              // conversion, the card of a group with id 7 would never show that it is loading.
              const id = String(group.id);
              return (
                <GardenGroupCard
                  key={id}
                  id={id}
                  title={group.name}
                  plantCount={group.count}
                  images={getPreviews(group)}
                  loading={savingGroupId === id}
                  disabled={isSaving}
                  onPress={() => {}}
                  onAddPlant={() => void save(id, group.name)}
                />
              );
            }}
          />
        </View>
      </Sheet>
      <SavingToGardenProcessModal
        sheetRef={progressRef}
        plantName={plant.plantName ?? ''}
        onProgressCompleted={finish}
      />
    </>
  );
}
