/*
 * Puts the garden together as a single scrolling list: the banner, the header for groups and the
 * strip of groups are handed to AllGardenPlants as its header, so they scroll away with the
 * plants.
 */
import { useRef } from 'react';
import { type SheetHandle, View } from '@/components';
import { normalizedSizes } from '@/design-system/tokens';
import { AddPlantModal } from '@/features/identification/help/add-plant-modal';
import { Banner } from '@/features/tools/plant-finder/banner';
import { AddGroupHeader } from '../save-to-garden/add-group-header';
import { AllGardenPlants } from './all-garden-plants';
import { GroupSection } from './group-section';

/** The user's groups, and below them all their plants. */
export function Garden() {
  // The sheet stands beside the list, not inside its header; GroupSection gets just a callback
  // that shows it.
  const addPlantRef = useRef<SheetHandle>(null);
  return (
    <>
      <AllGardenPlants
        header={
          <>
            <View mx={normalizedSizes.size5} pt={normalizedSizes.size5} space={normalizedSizes.size5_5}>
              <Banner />
              <AddGroupHeader />
            </View>
            <GroupSection onAddPlant={() => addPlantRef.current?.show()} />
          </>
        }
      />
      <AddPlantModal sheetRef={addPlantRef} />
    </>
  );
}
