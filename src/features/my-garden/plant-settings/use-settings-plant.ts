import { useState } from 'react';
import { useAppSelector } from '@/core/hooks';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { selectPlantDetail } from '@/features/catalogue/plant/slice';
import { findPlantById, toGardenLink } from '../garden-lists';
import { selectMyGarden, selectPendingDeletePlant } from '../slice';

export type SettingsPlant = ReturnType<typeof useSettingsPlant>;

/**
 * The plant whose header opened the settings. From here the user can go on to other plants and come back, so the record
 * that was loaded last may be another one's.
 */
export function useSettingsPlant() {
  const { plantDetail } = useAppSelector(selectPlantDetail);
  const { allGardenPlants } = useAppSelector(selectMyGarden);
  const deletion = useAppSelector(selectPendingDeletePlant);
  const { id = String(plantDetail?.id) } = useAppLocalSearchParams();
  const [catalogueId] = useState(id);

  const record = String(plantDetail?.id) === catalogueId ? plantDetail : null;
  const copy = findPlantById(allGardenPlants, catalogueId);
  const link = record?.gardenPlant?.plantId ? record.gardenPlant : copy ? toGardenLink(copy) : null;
  return {
    catalogueId: Number(catalogueId),
    images: record?.images ?? (copy ? [copy.thumbnail.url] : []),
    /** Nothing while the plant is not in the garden, or is about to leave it. */
    gardenPlant: link?.plantId === deletion?.plantGroupId ? null : link,
  };
}
