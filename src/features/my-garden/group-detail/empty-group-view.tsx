/*
 * Stands in for the plant grid of a group without plants: an icon, a text and a button that opens
 * the add-plant sheet, which this view owns. It isn't told which group it stands for, so the sheet
 * gets no group from it either.
 */
import { useRef } from 'react';
import { EmptyView, type SheetHandle } from '@/components';
import { t } from '@/core/translations';
import { RosePlantIcon } from '@/design-system/icons/rose-plant-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { AddPlantModal } from '@/features/identification/help/add-plant-modal';

/** Invites to add a plant to a group that has none. */
export function EmptyGroupView() {
  // The handle is null until the sheet has mounted, so the press calls it optionally.
  const addPlantRef = useRef<SheetHandle>(null);
  return (
    <>
      <EmptyView
        picture={
          <RosePlantIcon
            color={colorTokens.success.default}
            width={normalizedSizes.size20}
            height={normalizedSizes.size20}
          />
        }
        title={t('myGarden:emptyGroup.title')}
        description={t('myGarden:emptyGroup.description')}
        action={t('myGarden:emptyGroup.addFirstPlant')}
        actionWidth={normalize(175)}
        onPress={() => addPlantRef.current?.show()}
      />
      <AddPlantModal sheetRef={addPlantRef} />
    </>
  );
}
