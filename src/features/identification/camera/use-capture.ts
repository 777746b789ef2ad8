/*
 * Turns a press on the shutter or the gallery button into prepared photos and passes them on. Both
 * handlers go through one guarded runner, which admits one capture at a time, reports failures and
 * ends the busy state. A single photo starts the identification directly; photos of a set go to
 * the store and the slots, and an effect opens the processing once the store holds enough. Since
 * every step may take long, focus is checked again before a photo is handed over.
 */
import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { logEvent } from '@/analytics/log-event';
import {
  cropImageForUpload,
  handleImagePicker,
  rescaleImageForUpload,
} from '@/components/photos/prepare-photo';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { showFailure } from '@/core/show-failure';
import { useOneAtATime } from '@/core/use-one-at-a-time';
import { type CameraHandle, useCameraPermission, waitForCamera } from '@/platform/camera';
import { playHaptic } from '@/platform/haptics';
import { IdentificationReferrer } from '../constants';
import {
  addCapturedImage,
  type CapturedImage,
  type CaptureSource,
  selectIdentification,
  setCaptureSource,
} from '../slice';
import { openProcessing, startIdentification } from '../start-identification';
import { MAX_PHOTOS, type MultipleImageSlotsHandle } from './multiple-image-slots';
import { showOfflineToast } from './use-offline-mode';

/** The third photo has to reach its slot before the screen changes. */
const FLIGHT_MS = 750;

type CaptureSettings = { isMultiple: boolean; isBlocked: boolean; referrer?: IdentificationReferrer };

/** Takes and picks photos, and sends them on their way: a single one at once, a set when it is complete. */
export function useCapture({ isMultiple, isBlocked, referrer }: CaptureSettings) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const permission = useCameraPermission();
  const { capturedImages } = useAppSelector(selectIdentification);
  const camera = useRef<CameraHandle>(null);
  const slots = useRef<MultipleImageSlotsHandle>(null);
  const runOnce = useOneAtATime();
  const [isPreparing, setIsPreparing] = useState(false);

  // Counted from the store, so a deleted photo makes room at once: with two captured, 3 - 2 = 1 is
  // free.
  const freeSlots = MAX_PHOTOS - capturedImages.length;
  const isSetComplete = isMultiple && freeSlots <= 0;

  // The cleanup cancels the timer if the page loses focus, a photo is removed or the page closes.
  // With a set still complete, a return to the page starts the full delay again.
  useEffect(() => {
    if (!isSetComplete || !isFocused) return;
    const timer = setTimeout(() => openProcessing(), FLIGHT_MS);
    return () => clearTimeout(timer);
  }, [isSetComplete, isFocused]);

  /** One at a time: whatever is pressed twice, a photo is uploaded and paid for once. */
  const run = (capture: () => Promise<void>) =>
    runOnce(async () => {
      // Asks the navigation directly, because isFocused is a value from the render in which the
      // handler was made and may be out of date.
      if (isSetComplete || !navigation.isFocused()) return;
      try {
        await playHaptic('success');
        await capture();
      } catch (error) {
        console.error('No photo could be captured', error);
        // A camera that doesn't open is waited for, by which time the user may have left.
        if (navigation.isFocused()) showFailure();
      }
      // Reached after success, failure and an early return of the capture alike, so the loading
      // view can't stay behind.
      setIsPreparing(false);
    });

  // Resolves when the page loses focus, not when the identification has started. Until then the
  // runner stays occupied, and a press during the transition can't send a second photo.
  const leave = async (photo: CapturedImage, source: CaptureSource, from?: IdentificationReferrer) => {
    startIdentification(photo, source, from);
    await new Promise<void>((resolve) => {
      const stop = navigation.addListener('blur', () => {
        stop();
        resolve();
      });
    });
  };

  // The slot is filled last because its choice depends on the images in the store: a path without
  // a captured image counts as free, and the next photo would take its place.
  const addToSet = (photo: CapturedImage, source: CaptureSource) => {
    dispatch(setCaptureSource(source));
    dispatch(addCapturedImage(photo));
    slots.current?.setPhoto(photo.originalPhotoURL);
  };

  const handleCameraShotPress = () =>
    run(async () => {
      if (!permission?.granted) return;
      if (isBlocked) return showOfflineToast();
      // Set after the checks, so a refused press brings up no loading view.
      setIsPreparing(true);
      // The preview closes beneath other pages, and opens anew on return.
      const view = await waitForCamera(() => camera.current);
      if (referrer === IdentificationReferrer.TUTORIAL) logEvent('lnd_tutorial_scan_triggered');

      const taken = await view.takePhoto();
      const rescaled = await rescaleImageForUpload(taken.uri, taken.width, taken.height);
      // Only shots are cut to the frame; photos from the gallery are rescaled and otherwise left
      // whole.
      const { uri } = await cropImageForUpload(rescaled.uri, rescaled.width, rescaled.height);
      // The user may have left meanwhile.
      if (!navigation.isFocused()) return;
      // The original address doubles as the photo's key: slots are matched and photos removed by
      // it.
      const photo = { originalPhotoURL: taken.uri, rescaledPhotoURL: uri };
      if (isMultiple) addToSet(photo, 'camera');
      else await leave(photo, 'camera', referrer);
    });

  const handleGalleryPress = () =>
    run(async () => {
      if (isBlocked) return showOfflineToast();
      const { assets } = await handleImagePicker({
        allowsMultipleSelection: isMultiple,
        selectionLimit: isMultiple ? freeSlots : 1,
        quality: 1,
      });
      // Nothing was picked, so the capture ends without a message.
      if (!assets) return;

      setIsPreparing(true);
      // One after the other, so the slots fill in the order of picking. If the user leaves midway,
      // the rest is skipped, while photos already added stay in the store.
      for (const picked of assets) {
        const { uri } = await rescaleImageForUpload(picked.uri, picked.width, picked.height);
        if (!navigation.isFocused()) return;
        const photo = { originalPhotoURL: picked.uri, rescaledPhotoURL: uri };
        if (isMultiple) addToSet(photo, 'gallery');
        else await leave(photo, 'gallery');
      }
    });

  // Busy covers the preparation and also the wait before a complete set is sent, but the latter
  // only while this page is in front.
  return {
    camera,
    slots,
    isBusy: isPreparing || (isSetComplete && isFocused),
    handleCameraShotPress,
    handleGalleryPress,
  };
}
