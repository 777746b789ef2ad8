/*
 * Fills the place of the plant list in a garden without plants: a banner, a text and a button that
 * opens the sheet for adding one. It owns that sheet and needs no props, so the list can take the
 * component itself as its ListEmptyComponent.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyView, Image, type SheetHandle } from '@/components';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { AddPlantModal } from '@/features/identification/help/add-plant-modal';

/** Invites to add the first plant of all. */
export function EmptyGardenView() {
  const addPlantRef = useRef<SheetHandle>(null);
  return (
    <>
      <EmptyView
        picture={<Image source={imageAssets.emptyGardenBanner} contentFit="contain" style={styles.picture} />}
        title={t('myGarden:emptyGarden.title')}
        description={t('myGarden:emptyGarden.description')}
        action={t('myGarden:emptyGarden.addFirstPlant')}
        actionWidth={normalize(250)}
        onPress={() => addPlantRef.current?.show()}
      />
      <AddPlantModal sheetRef={addPlantRef} />
    </>
  );
}

/**
 * Only the height is set, so stretching gives the picture its width; contentFit "contain" then
 * fits the whole image into that box without cropping it.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'stretch', height: normalize(160, 'height'), marginTop: normalizedSizes.size8 },
});
