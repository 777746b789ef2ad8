import { useRef } from 'react';
import { logEvent } from '@/analytics/log-event';
import type { SheetHandle } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { hasFailed } from '@/core/query-errors';
import { showFailure } from '@/core/show-failure';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { triggerAddToGardenReviewFlow } from '@/features/account/review/triggers';
import { isGroupFull, useAddPlantToGroupMutation } from '@/features/my-garden/endpoints';
import { isOnlineToSave } from '@/features/my-garden/is-network-connected';
import { selectMyGarden, setCurrentGroup } from '@/features/my-garden/slice';

/** Saves into the group that the user came from, or lets them choose one in the sheet. */
export function useSaveToGarden(id?: string, name?: string) {
  const { currentGroup } = useAppSelector(selectMyGarden);
  const dispatch = useAppDispatch();
  const [addPlant, { isLoading: isSaving }] = useAddPlantToGroupMutation();
  const sheetRef = useRef<SheetHandle>(null);

  const chooseGroup = async () => {
    if (await isOnlineToSave()) sheetRef.current?.show();
  };

  const handleSaveToGarden = async () => {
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
