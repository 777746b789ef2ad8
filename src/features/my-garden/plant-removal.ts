import { logEvent } from '@/analytics/log-event';
import { dispatch, getState } from '@/core/app-store';
import { showFailure } from '@/core/show-failure';
import { t } from '@/core/translations';
import { myGardenAPI, sendPendingRemoval } from './endpoints';
import { clearPendingPlantDeletion, deletePlant, type RemoveType, undoDeletePlant } from './slice';
import { showUndoToast } from './undo-toast';

type PlantRemoval = {
  /** The catalogue plant. */
  plantId: string;
  plantName: string;
  /** The garden record. */
  plantGroupId: string;
  groupId: string;
  removeType: RemoveType;
};

const { getGardenGroups, getGardenPlants } = myGardenAPI.endpoints;

const isWaiting = (plantGroupId: string) =>
  getState().myGarden.pendingPlantDeletion?.plantGroupId === plantGroupId;

/** Takes the plant off the screen at once. The server hears of it when the toast closes: until then, Undo costs nothing. */
export async function removePlant({ plantName, ...removal }: PlantRemoval) {
  const { plantId, plantGroupId, removeType } = removal;
  void sendPendingRemoval();
  dispatch(deletePlant(removal));
  if (!isWaiting(plantGroupId)) {
    // The garden's list, which keeps what Undo brings back, never came or is older than the plant.
    await dispatch(getGardenPlants.initiate(undefined, { forceRefetch: true, subscribe: false }));
    dispatch(deletePlant(removal));
  }
  if (!isWaiting(plantGroupId)) {
    return showFailure();
  }

  // The same plant may be removed again, then from the garden, before this toast has gone.
  const recorded = getState().myGarden.pendingPlantDeletion;
  const isStillWaiting = () => getState().myGarden.pendingPlantDeletion === recorded;
  const groupsLoadedAt = () => getGardenGroups.select()(getState()).fulfilledTimeStamp;
  const loadedAt = groupsLoadedAt();

  const undo = () => {
    if (!isStillWaiting()) return;
    dispatch(undoDeletePlant());
    // The server still counted the plant, and undoing has counted it again.
    if (groupsLoadedAt() !== loadedAt) {
      dispatch(getGardenGroups.initiate(undefined, { forceRefetch: true, subscribe: false }));
    }
  };
  const send = async () => {
    if (!isStillWaiting()) return;
    await sendPendingRemoval();
    if (removeType === 'delete') logEvent('plant_removed_from_garden', { plant_id: plantId });
  };
  showUndoToast({
    message: t('myGarden:plantOptions.removeFromGroup.success', { plantName: `"${plantName}"` }),
    undo,
    send,
  });
}

/**
 * Asked before a plant is changed: a removal from its group that still waits would send its old values over the new
 * ones. True if there was one, which the change then has to carry out itself.
 */
export function withdrawRemoval(plantGroupId: string): boolean {
  const removal = getState().myGarden.pendingPlantDeletion;
  if (removal?.plantGroupId !== plantGroupId || removal.removeType === 'delete') return false;
  dispatch(clearPendingPlantDeletion());
  return true;
}
