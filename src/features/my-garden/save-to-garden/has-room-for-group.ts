import { getState } from '@/core/app-store';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { LARGEST_GROUP_COUNT } from '../constants';

/** Tells the user when there are as many groups as there can be. */
export function hasRoomForGroup(): boolean {
  if (getState().myGarden.gardenGroups.length < LARGEST_GROUP_COUNT) return true;
  showToast({ message: t('myGarden:createGroup.errors.maxGroupError'), variant: 'error' });
  return false;
}
