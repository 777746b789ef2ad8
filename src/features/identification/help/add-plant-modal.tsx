import { router } from 'expo-router';
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { Sheet, type SheetHandle, SheetOptionCard, Text, View } from '@/components';
import { handleImagePicker, rescaleImageForUpload } from '@/components/photos/prepare-photo';
import { useCameraPermission } from '@/components/photos/use-camera-permission';
import { useAppDispatch } from '@/core/hooks';
import { t } from '@/core/translations';
import { useOneAtATime } from '@/core/use-one-at-a-time';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { setCurrentGroup } from '@/features/my-garden/slice';
import { IdentificationReferrer, IdentificationType } from '../constants';
import { setIdentificationType } from '../slice';
import { startIdentification } from '../start-identification';
import { GalleryIcon, HandCameraIcon } from './icons/add-plant-icons';

/** Where the garden, the tasks and the home screen start an identification: with the camera or a photo they have. */
export function AddPlantModal({ sheetRef }: { sheetRef: RefObject<SheetHandle | null> }) {
  const dispatch = useAppDispatch();
  const { askPermission } = useCameraPermission();
  const runOnce = useOneAtATime();

  /** One at a time: a second press would open a second chooser and pay for a second identification. */
  const run = (action: () => Promise<void>) =>
    runOnce(() => action().catch((error) => console.error('No plant could be added', error)));

  const openCamera = async () => {
    // Without the permission the camera screen says what to do.
    await askPermission();
    sheetRef.current?.hide();
    router.navigate({ pathname: '/identification-camera', params: { openFor: IdentificationType.PLANT } });
  };

  const identifyFromGallery = async () => {
    const { assets } = await handleImagePicker({ quality: 1 });
    const picked = assets?.[0];
    if (!picked) return;
    dispatch(setIdentificationType(IdentificationType.PLANT));
    const { uri } = await rescaleImageForUpload(picked.uri, picked.width, picked.height);
    const photo = { originalPhotoURL: picked.uri, rescaledPhotoURL: uri };
    startIdentification(photo, 'gallery', IdentificationReferrer.ADD_PLANT);
    sheetRef.current?.hide();
  };

  return (
    <Sheet
      ref={sheetRef}
      isModal
      showClose={false}
      showHandle={false}
      // Whoever changes their mind no longer adds to the group from which they opened the sheet.
      onBackdropPress={() => dispatch(setCurrentGroup(null))}
    >
      <Text role="heading" variant="headline3" weight="bold" style={styles.title}>
        {t('identification:addPlantModal.title')}
      </Text>
      <View>
        <SheetOptionCard
          Icon={HandCameraIcon}
          title={t('identification:addPlantModal.cameraTitle')}
          subtitle={t('identification:addPlantModal.cameraSubtitle')}
          onPress={() => run(openCamera)}
        />
        <SheetOptionCard
          Icon={GalleryIcon}
          title={t('identification:addPlantModal.galleryTitle')}
          subtitle={t('identification:addPlantModal.gallerySubtitle')}
          onPress={() => run(identifyFromGallery)}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingBottom: normalizedSizes.size5,
    borderBottomWidth: 0.5,
    borderColor: colorTokens.componentColors.borders.primaryBorder.border,
  },
});
