/*
 * Shows a menu for one garden plant and leads each choice to its own next step: an input for a new
 * name, a sheet of groups, or an alert before removal. The input and the group sheet are rendered
 * beside the menu, not inside it, so they can be open after the menu is hidden. Renaming goes
 * through `useRenamePlant`, which gives the general rename hook its names, its request and its
 * success message. Removal is handed to `removePlant`, which takes care of Undo and of sending.
 */
import { type RefObject, useRef } from 'react';
import { logEvent } from '@/analytics/log-event';
import { ActionModal, InputSheet, type SheetHandle } from '@/components';
import { getState } from '@/core/app-store';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { PenOnBoardIcon } from '@/design-system/icons/pen-on-board-icon';
import { TrashBinIcon } from '@/design-system/icons/trash-bin-icon';
import { colorTokens } from '@/design-system/tokens';
import { showAlert } from '@/platform/alert';
import { DEFAULT_GROUP_ID } from '../constants';
import { latestOf, useUpdateGardenPlantMutation } from '../endpoints';
import { removePlant, withdrawRemoval } from '../plant-removal';
import type { RemoveType } from '../slice';
import { useRename } from '../use-rename';
import { ChangeGroupModal } from './change-group-modal';

type PlantOptionsSheetProps = {
  sheetRef: RefObject<SheetHandle | null>;
  /** The catalogue plant. */
  plantId: string;
  plantName: string;
  /** The garden record. */
  plantGroupId: string;
  /** The group under which the plant is listed. */
  groupId: string;
  /**
   * Chooses the label of the last menu entry and is passed on to `removePlant`. The alert has the
   * same text for both kinds.
   */
  removeType?: RemoveType;
};

/** What can be done with a plant of the garden: another name, another group, removal. */
export function PlantOptionsSheet({
  sheetRef,
  plantId,
  plantName,
  plantGroupId,
  groupId,
  removeType = 'remove-from-group',
}: PlantOptionsSheetProps) {
  const changeGroupRef = useRef<SheetHandle>(null);
  const { ask: askForName, sheet: nameSheet } = useRenamePlant({ plantId, plantName, plantGroupId, groupId });

  // Nothing changes until OK is pressed; Cancel has no handler of its own.
  const askToRemove = () =>
    showAlert(
      t('myGarden:plantOptions.removeFromGroup.alert.title'),
      t('myGarden:plantOptions.removeFromGroup.alert.message'),
      [
        { text: t('common:cancel'), style: 'cancel' },
        {
          text: t('common:ok'),
          style: 'destructive',
          onPress() {
            sheetRef.current?.hide();
            // Not awaited, because `removePlant` shows its own toast or failure message.
            void removePlant({ plantId, plantName, plantGroupId, groupId, removeType });
          },
        },
      ],
    );

  return (
    <>
      <ActionModal
        sheetRef={sheetRef}
        showHandle
        showHeader={false}
        showCloseButton={false}
        options={[
          {
            title: t('myGarden:plantOptions.editName.title'),
            icon: <PenOnBoardIcon />,
            onPress() {
              askForName();
              sheetRef.current?.hide();
            },
          },
          {
            title: t('myGarden:plantOptions.changeGroup'),
            icon: <PenOnBoardIcon />,
            onPress() {
              changeGroupRef.current?.show();
              sheetRef.current?.hide();
            },
          },
          {
            title: t(
              removeType === 'delete'
                ? 'myGarden:plantOptions.deletePlant'
                : 'myGarden:plantOptions.removeFromGroup.title',
            ),
            icon: <TrashBinIcon />,
            color: colorTokens.warning.default,
            onPress: askToRemove,
          },
        ]}
      />
      <InputSheet
        title={t('myGarden:plantOptions.editName.title')}
        placeholder={t('myGarden:plantOptions.editName.placeholder')}
        {...nameSheet}
      />
      <ChangeGroupModal
        sheetRef={changeGroupRef}
        plantId={plantId}
        plantName={plantName}
        plantGroupId={plantGroupId}
        currentGroupId={groupId}
      />
    </>
  );
}

type NamedPlant = Pick<PlantOptionsSheetProps, 'plantId' | 'plantName' | 'plantGroupId' | 'groupId'>;

/**
 * Connects the general rename hook with garden plants. The returned `ask` opens the input, and
 * `sheet` holds the props to spread onto `InputSheet`.
 */
function useRenamePlant({ plantId, plantName, plantGroupId, groupId }: NamedPlant) {
  const [updatePlant] = useUpdateGardenPlantMutation();
  return useRename({
    currentName: plantName,
    // Read from the store when called, not while rendering, so plants added or renamed since then
    // are included. The list also contains the plant's own current name.
    getNames: () => getState().myGarden.allGardenPlants.map(({ name }) => name),
    takenMessage: t('myGarden:plantOptions.editName.error.alreadyExists'),
    // Later entries win. The group from the props is only a fallback for what `latestOf` knows,
    // and a removal that was still waiting replaces both with the default group. With balcony in
    // the props and such a removal withdrawn, "0" is sent. If there was none, `withdrawRemoval`
    // returns false, and spreading false adds nothing. The typed name comes last so that a stored
    // one cannot replace it.
    save: (name) =>
      updatePlant({
        plantGroupId,
        data: {
          strapiKey: Number(plantId),
          groupId,
          ...latestOf(plantGroupId),
          ...(withdrawRemoval(plantGroupId) && { groupId: DEFAULT_GROUP_ID }),
          name,
        },
      }),
    onRenamed(name) {
      // The event carries the catalogue id, not the id of the garden record.
      logEvent('plant_name_edited', { plant_id: plantId });
      showToast({
        message: t('myGarden:plantOptions.editName.success', { newPlantName: `"${name}"` }),
      });
    },
    failure: 'Failed to edit plant name:',
  });
}
