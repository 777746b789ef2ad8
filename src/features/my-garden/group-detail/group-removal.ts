import { logEvent } from '@/analytics/log-event';
import { dispatch, getState } from '@/core/app-store';
import { t } from '@/core/translations';
import { setPlantDetail } from '@/features/catalogue/plant/slice';
import { DEFAULT_GROUP_ID } from '../constants';
import { myGardenAPI } from '../endpoints';
import { hideGroup, setGardenGroups, unhideGroup } from '../slice';
import { showUndoToast } from '../undo-toast';

const { deleteGardenGroup, getGardenGroups } = myGardenAPI.endpoints;

/** Takes the group off the screen at once. The server hears of it when the toast closes without Undo. */
export function removeGroup(groupId: string, groupName: string) {
  logEvent('btn_garden_group_delete_group');
  const { gardenGroups } = getState().myGarden;
  dispatch(hideGroup(groupId));
  // The settings of a plant, lower in the stack, name its group by this record.
  const moved = moveOpenPlant(groupId, DEFAULT_GROUP_ID);

  const undo = () => {
    logEvent('btn_garden_group_delete_group_undo');
    dispatch(unhideGroup(groupId));
    dispatch(setGardenGroups(gardenGroups));
    if (moved) moveOpenPlant(DEFAULT_GROUP_ID, groupId, moved);
    void dispatch(getGardenGroups.initiate(undefined, { forceRefetch: true, subscribe: false }));
  };
  const send = async () => {
    await dispatch(deleteGardenGroup.initiate(groupId));
    dispatch(unhideGroup(groupId));
    logEvent('btn_garden_group_delete_group_completed');
    logEvent('group_deleted');
  };
  showUndoToast({
    message: t('myGarden:groupOptions.removeGroup.success', { groupName: `"${groupName}"` }),
    undo,
    send,
  });
}

/** Changes the group of the plant whose record is open, if it is in the first one. Returns the garden record's id. */
function moveOpenPlant(from: string, to: string, only?: string) {
  const { plantDetail } = getState().plantDetail;
  const gardenPlant = plantDetail?.gardenPlant;
  if (!plantDetail || !gardenPlant?.plantId || String(gardenPlant.groupId) !== from) return undefined;
  if (only && gardenPlant.plantId !== only) return undefined;
  dispatch(setPlantDetail({ ...plantDetail, gardenPlant: { ...gardenPlant, groupId: to } }));
  return gardenPlant.plantId;
}
