import { useState } from 'react';
import { useAppSelector } from '@/core/hooks';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { selectPlantDetail } from '@/features/catalogue/plant/slice';
import { DEFAULT_GROUP_ID } from '../constants';
import { findCopy, toGardenLink } from '../garden-lists';
import { selectHiddenPlantIds, selectMyGarden } from '../slice';

export type SettingsPlant = ReturnType<typeof useSettingsPlant>;

/**
 * The plant whose header opened the settings. From here the user can go on to other plants and come back, so the record
 * that was loaded last may be another one's.
 */
export function useSettingsPlant() {
  const { plantDetail } = useAppSelector(selectPlantDetail);
  const { allGardenPlants } = useAppSelector(selectMyGarden);
  const hidden = useAppSelector(selectHiddenPlantIds);
  const { id = String(plantDetail?.id) } = useAppLocalSearchParams();
  const [catalogueId] = useState(id);

  const record = String(plantDetail?.id) === catalogueId ? plantDetail : null;
  const named = record?.gardenPlant?.plantId ? record.gardenPlant : null;
  const copy = findCopy(allGardenPlants, catalogueId, named?.plantId);
  // A new name and a move always reach the list, but not the record of a plant that was identified on the device.
  const link = copy ? toGardenLink(copy) : named && { ...named, groupId: named.groupId ?? DEFAULT_GROUP_ID };
  const { name = '', botanicalName = '' } = record ?? copy ?? {};
  return {
    catalogueId: Number(catalogueId),
    name,
    botanicalName,
    images: record?.images ?? (copy ? [copy.thumbnail.url] : []),
    /** Nothing while the plant is not in the garden, or is about to leave it. */
    gardenPlant: named?.plantId && hidden.includes(named.plantId) ? null : link,
  };
}
