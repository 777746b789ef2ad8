import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { SheetHandle } from '@/components/sheet/sheet';
import { t } from '@/core/translations';
import { useToastMessage } from '@/core/use-toast-message';
import { isNetworkConnected } from '@/features/my-garden/is-network-connected';
import type { CategoryPlantResult } from './schemas';

/** Lets the user choose a group for a plant of the list. */
export function useAddToGarden() {
  const { showToast } = useToastMessage();
  const sheetRef = useRef<SheetHandle>(null);
  const [chosenPlant, setChosenPlant] = useState<CategoryPlantResult>();

  const addToGarden = async (plant: CategoryPlantResult) => {
    if (!(await isNetworkConnected())) {
      return showToast({ message: t('myGarden:addToGardenOffline'), variant: 'error' });
    }
    setChosenPlant(plant);
    Keyboard.dismiss();
    sheetRef.current?.show();
  };

  return { sheetRef, chosenPlant, addToGarden };
}
