import { logEvent } from '@/analytics/log-event';
import { dispatch, getState } from '@/core/app-store';
import { hasFailed } from '@/core/query-errors';
import { t } from '@/core/translations';
import { myGardenAPI } from '../endpoints';
import { hideGroup, setGardenGroups, unhideGroup } from '../slice';
import { showUndoToast } from '../undo-toast';

const { deleteGardenGroup, getGardenGroups } = myGardenAPI.endpoints;

/** Takes the group off the screen at once. The server hears of it when the toast closes without Undo. */
export function removeGroup(groupId: string, groupName: string) {
  logEvent('btn_garden_group_delete_group');
  const { gardenGroups } = getState().myGarden;
  dispatch(hideGroup(groupId));

  const undo = () => {
    logEvent('btn_garden_group_delete_group_undo');
    dispatch(unhideGroup(groupId));
    dispatch(setGardenGroups(gardenGroups));
    void dispatch(getGardenGroups.initiate(undefined, { forceRefetch: true, subscribe: false }));
  };
  const send = async () => {
    if (hasFailed(await dispatch(deleteGardenGroup.initiate(groupId)))) dispatch(unhideGroup(groupId));
    logEvent('btn_garden_group_delete_group_completed');
    logEvent('group_deleted');
  };
  showUndoToast({
    message: t('myGarden:groupOptions.removeGroup.success', { groupName: `"${groupName}"` }),
    undo,
    send,
  });
}
