import { useRef } from 'react';
import { logEvent } from '@/analytics/log-event';
import type { SheetHandle } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { quietly } from '@/core/maintenance/quiet-requests';
import { hasFailed } from '@/core/query-errors';
import { showFailure } from '@/core/show-failure';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { triggerAddToGardenReviewFlow } from '@/features/account/review/triggers';
import { isGroupFull, myGardenAPI, useAddPlantToGroupMutation } from '@/features/my-garden/endpoints';
import { isOnlineToSave } from '@/features/my-garden/is-network-connected';
import { selectMyGarden, setCurrentGroup } from '@/features/my-garden/slice';

/** Saves into the group that the user came from, or lets them choose one in the sheet. */
export function useSaveToGarden(id?: string, name?: string) {
  const { currentGroup } = useAppSelector(selectMyGarden);
  const dispatch = useAppDispatch();
  // Shared with the sheet, which saves the same plant.
  const [addPlant, save] = useAddPlantToGroupMutation({ fixedCacheKey: String(id) });
  const { getGardenPlants } = myGardenAPI.endpoints;
  const list = getGardenPlants.useQueryState();
  const sheetRef = useRef<SheetHandle>(null);

  // Until the list that holds the plant has come, another press would save it once more. Should the list fail, such a
  // press asks for it again.
  const isListOlder = (save.fulfilledTimeStamp ?? 0) > (list.fulfilledTimeStamp ?? 0);
  const isSaving = save.isLoading || (list.isFetching && isListOlder);

  const chooseGroup = async () => {
    if (await isOnlineToSave()) sheetRef.current?.show();
  };

  const askForList = async () => {
    if (!(await isOnlineToSave())) return;
    // Quietly, as the notice of an outage would take the plant's page away.
    const request = getGardenPlants.initiate(undefined, { forceRefetch: true, subscribe: false });
    const { isError } = await quietly(dispatch(request));
    if (isError) showFailure();
  };

  const handleSaveToGarden = async () => {
    if (isListOlder) return askForList();
    if (!currentGroup) return chooseGroup();
    if (!id || !name) return;
    const groupId = String(currentGroup.id);
    const result = await addPlant({ strapiKey: Number(id), name, groupId });
    if (hasFailed(result)) {
      console.error('Failed to add plant to garden', result.error ?? result.data);
      if (isGroupFull(result.error)) return;
      return showFailure();
    }

    logEvent('plant_added_to_garden', { plant_id: id, group_id: groupId });
    void triggerAddToGardenReviewFlow();
    dispatch(setCurrentGroup(null));
    showToast({ message: t('plantDetail:saveToGarden.success', { groupName: `"${currentGroup.name}"` }) });
  };

  return { sheetRef, isSaving, handleSaveToGarden };
}
