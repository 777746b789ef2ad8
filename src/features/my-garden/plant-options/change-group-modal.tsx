/*
 * Lists the garden's groups in a bottom sheet and sends the plant to whichever one is pressed. The
 * component draws the sheet and a second one for creating a group, while the hook below it carries
 * out the move. A move first withdraws a removal that still waits, then builds the request from
 * the newest known values, sends it, and only afterwards hides the sheet and reports the outcome.
 * The hook also returns the target group of a running move, which puts the loading state on the
 * matching row.
 */
import { type RefObject, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ChangeGardenItem, Sheet, type SheetHandle, Text, TextButton, View } from '@/components';
import { hasFailed } from '@/core/query-errors';
import { showFailure } from '@/core/show-failure';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { isGroupFull, latestOf, useUpdateGardenPlantMutation } from '../endpoints';
import { getPreviews } from '../garden-lists';
import { withdrawRemoval } from '../plant-removal';
import { CreateGroupModal } from '../save-to-garden/create-group-modal';
import { GroupChoice } from '../save-to-garden/group-choice';
import { hasRoomForGroup } from '../save-to-garden/has-room-for-group';
import type { GardenGroup } from '../schemas';

type ChangeGroupModalProps = {
  sheetRef: RefObject<SheetHandle | null>;
  /** The catalogue plant. */
  plantId: string;
  plantName: string;
  /** The garden record. */
  plantGroupId: string;
  currentGroupId: string;
};

/** Moves a plant of the garden into another group. */
export function ChangeGroupModal({ sheetRef, currentGroupId, ...plant }: ChangeGroupModalProps) {
  const createGroupRef = useRef<SheetHandle>(null);
  const { movingTo, move } = useMovePlant(plant, sheetRef);

  return (
    <>
      <Sheet
        ref={sheetRef}
        isModal
        snapPoints={['80%']}
        enableDynamicSizing={false}
        scrollEnabled
        showClose={false}
        style={styles.sheet}
      >
        <View row center style={styles.header}>
          <Text role="heading" variant="callout" weight="semibold">
            {t('myGarden:plantOptions.changeGroup')}
          </Text>
          <View style={styles.create}>
            <TextButton
              text={t('common:create')}
              textProps={{ variant: 'callout', weight: 'semibold' }}
              onPress={() => {
                // The check runs at the moment of the press; when it returns false, the second
                // sheet stays shut.
                if (hasRoomForGroup()) createGroupRef.current?.show();
              }}
            />
          </View>
        </View>
        <GroupChoice
          renderGroup={(group) =>
            String(group.id) !== currentGroupId && (
              <ChangeGardenItem
                key={group.id}
                id={String(group.id)}
                title={group.name}
                plantCount={group.count}
                images={getPreviews(group)}
                isLoading={movingTo === String(group.id)}
                onPress={() => void move(group)}
              />
            )
          }
        />
      </Sheet>
      <CreateGroupModal sheetRef={createGroupRef} />
    </>
  );
}

type MovedPlant = Pick<ChangeGroupModalProps, 'plantId' | 'plantName' | 'plantGroupId'>;

function useMovePlant(
  { plantId, plantName, plantGroupId }: MovedPlant,
  sheetRef: RefObject<SheetHandle | null>,
) {
  // `originalArgs` are those of this hook's latest call. They hold both the record being moved and
  // its target group, so no state of its own is needed to mark the loading row.
  const [updatePlant, { isLoading, originalArgs }] = useUpdateGardenPlantMutation();
  // Another plant may still be on its way to its group.
  const isMoving = isLoading && originalArgs?.plantGroupId === plantGroupId;

  const move = async ({ id, name }: GardenGroup) => {
    // A second press is ignored while this same plant is moving; a move of another plant does not
    // block it.
    if (isMoving || !plantId || !plantName || !plantGroupId) return;
    // The returned flag is not needed here: the chosen group replaces the one that the removal
    // would have set.
    withdrawRemoval(plantGroupId);
    // The order of the spread matters. Values from `latestOf` win over the props, and the chosen
    // group wins over both: a plant just renamed from Rose to Rosalind and moved to kitchen is
    // sent as Rosalind in kitchen, although the props may still say Rose.
    const data = {
      strapiKey: Number(plantId),
      name: plantName,
      ...latestOf(plantGroupId),
      groupId: String(id),
    };
    // Taken before the request and asked after it, because the user may close the sheet, or open
    // it for another plant, while the answer is on its way.
    const isStillOpen = sheetRef.current?.watch();
    const result = await updatePlant({ plantGroupId, data });
    if (isStillOpen?.()) sheetRef.current?.hide();
    if (!hasFailed(result)) {
      showToast({ message: t('plantDetail:saveToGarden.success', { groupName: `"${name}"` }) });
    } else if (!isGroupFull(result.error)) {
      // Reached for failures other than a full group; for that one this hook shows no message
      // itself.
      showFailure();
    }
  };

  // The group id in the form in which it was sent, a string, so the rows compare it with
  // `String(group.id)`. It is undefined when only another plant is moving.
  return { movingTo: isMoving ? originalArgs.data.groupId : undefined, move };
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0, paddingTop: normalizedSizes.size2 },
  header: { paddingBottom: normalizedSizes.size4 },
  create: { position: 'absolute', right: normalizedSizes.size3, top: 0 },
});
