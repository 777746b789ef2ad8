import { useFocusEffect } from 'expo-router';
import { useEffect } from 'react';
import { getState } from '@/core/app-store';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { findCopy, toGardenLink } from '@/features/my-garden/garden-lists';
import { selectMyGarden } from '@/features/my-garden/slice';
import type { PlantDetailContent } from './schemas';
import { setIsPlantOnGarden, setPlantDetail } from './slice';

/**
 * Ties a plant's record to the user's own copy of the plant. The on-device classifier knows nothing of the garden, so
 * the link comes from the garden's list where the record names no copy in it.
 */
export function useGardenCopy(id?: string, content?: PlantDetailContent) {
  const { allGardenPlants } = useAppSelector(selectMyGarden);
  const dispatch = useAppDispatch();
  const named = content?.gardenPlant?.plantId;
  const copy = id ? findCopy(allGardenPlants, id, named) : undefined;
  const isPlantOnGarden = copy !== undefined;

  const plantDetail: PlantDetailContent | undefined =
    content && copy && copy._id !== named ? { ...content, gardenPlant: toGardenLink(copy) } : content;

  useEffect(() => {
    dispatch(setIsPlantOnGarden(isPlantOnGarden));
  }, [isPlantOnGarden, dispatch]);

  // The settings of a garden plant act on the stored record, which may be that of another plant, or from before this
  // one was saved.
  useFocusEffect(() => {
    const stored = getState().plantDetail.plantDetail?.gardenPlant?.plantId;
    if (isPlantOnGarden && plantDetail && stored !== plantDetail.gardenPlant?.plantId) {
      dispatch(setPlantDetail(plantDetail));
    }
  });

  return { plantDetail, isPlantOnGarden };
}
