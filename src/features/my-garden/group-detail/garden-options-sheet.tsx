/*
 * Offers the actions on one group and leads each to its next step. The parent owns the ref of the
 * options sheet and shows it; this component hides it and adds two sheets of its own, a name input
 * driven by useRename and the one for adding a plant. Adding and renaming open their sheet and
 * hide the options, while removal asks in an alert first and, once confirmed, also leaves the
 * screen.
 */
import { router } from 'expo-router';
import { type RefObject, useRef } from 'react';
import { ActionModal, InputSheet, type SheetHandle } from '@/components';
import { getState } from '@/core/app-store';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { PenOnBoardIcon } from '@/design-system/icons/pen-on-board-icon';
import { PlusIcon } from '@/design-system/icons/plus-icon';
import { TrashBinIcon } from '@/design-system/icons/trash-bin-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { AddPlantModal } from '@/features/identification/help/add-plant-modal';
import { showAlert } from '@/platform/alert';
import { DEFAULT_GROUP_ID } from '../constants';
import { useEditGardenNameMutation } from '../endpoints';
import { useRename } from '../use-rename';
import { removeGroup } from './group-removal';

type GardenOptionsSheetProps = {
  sheetRef: RefObject<SheetHandle | null>;
  /**
   * Expected as a string, since it is compared strictly with DEFAULT_GROUP_ID.
   */
  groupId: string;
  groupName: string;
};

/** What can be done with a group of the garden: one more plant, another name, removal. */
export function GardenOptionsSheet({ sheetRef, groupId, groupName }: GardenOptionsSheetProps) {
  const addPlantRef = useRef<SheetHandle>(null);
  const [editName] = useEditGardenNameMutation();
  // The hook gives back two parts: ask, which the edit option calls, and the props that are spread
  // into the InputSheet below.
  const { ask: askForName, sheet: nameSheet } = useRename({
    currentName: groupName,
    // Read from the store at the time of the call, so the names are current without this component
    // rendering again whenever the groups change. The group's own name is among them.
    getNames: () => getState().myGarden.gardenGroups.map(({ name }) => name),
    takenMessage: t('myGarden:groupOptions.editGroupName.error.alreadyExists'),
    save: (name) => editName({ id: groupId, name }),
    onRenamed(name) {
      showToast({
        message: t('myGarden:groupOptions.editGroupName.success', { newGroupName: `"${name}"` }),
      });
    },
    failure: 'Failed to edit group name:',
  });
  // The default group can be neither renamed nor removed: mergeIntoDefaultGroup moves a removed
  // group's plants into it, and changes nothing when it is absent. Adding a plant stays possible.
  const isFixed = !groupId || groupId === DEFAULT_GROUP_ID;

  const askToRemove = () =>
    showAlert(
      t('myGarden:groupOptions.removeGroup.alert.title'),
      t('myGarden:groupOptions.removeGroup.alert.message'),
      [
        { text: t('common:cancel'), style: 'destructive' },
        {
          text: t('common:ok'),
          onPress() {
            // Nothing here waits for an outcome: the sheet closes and the screen goes back at
            // once, as the group it shows is on its way out.
            removeGroup(groupId, groupName);
            sheetRef.current?.hide();
            router.back();
          },
        },
      ],
    );

  return (
    <>
      <ActionModal
        sheetRef={sheetRef}
        title={groupName}
        subtitle={t('myGarden:groupOptions.description')}
        options={[
          {
            title: t('myGarden:groupOptions.addNewPlant'),
            icon: <PlusIcon width={normalizedSizes.size4_5} height={normalizedSizes.size4_5} />,
            onPress() {
              // The add-plant sheet is a sibling of the options sheet, not its child, so hiding
              // the options doesn't unmount it.
              addPlantRef.current?.show();
              sheetRef.current?.hide();
            },
          },
          {
            title: t('myGarden:groupOptions.editGroup'),
            icon: <PenOnBoardIcon />,
            disabled: isFixed,
            onPress() {
              askForName();
              sheetRef.current?.hide();
            },
          },
          {
            title: t('myGarden:groupOptions.removeGroup.title'),
            icon: <TrashBinIcon />,
            color: colorTokens.warning.default,
            disabled: isFixed,
            onPress: askToRemove,
          },
        ]}
      />
      <InputSheet
        title={t('myGarden:groupOptions.editGroupName.title')}
        placeholder={t('myGarden:groupOptions.editGroupName.placeholder')}
        {...nameSheet}
      />
      <AddPlantModal sheetRef={addPlantRef} />
    </>
  );
}
