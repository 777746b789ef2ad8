/*
 * Holds the plant picked from a list and the handle of the sheet that saves it; the caller must
 * render that sheet with `sheetRef`.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { SheetHandle } from '@/components';
import { isOnlineToSave } from '@/features/my-garden/is-network-connected';
import type { CategoryPlantResult } from './schemas';

/** Lets the user choose a group for a plant of the list. */
export function useAddToGarden() {
  const sheetRef = useRef<SheetHandle>(null);
  const [chosenPlant, setChosenPlant] = useState<CategoryPlantResult>();

  const addToGarden = async (plant: CategoryPlantResult) => {
    // When this check says no, the plant chosen before stays and the sheet isn't opened.
    if (!(await isOnlineToSave('error'))) return;
    setChosenPlant(plant);
    Keyboard.dismiss();
    sheetRef.current?.show();
  };

  return { sheetRef, chosenPlant, addToGarden };
}
