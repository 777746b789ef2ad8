/*
 * Covers the screen with a blurred dialog that yields one photo. `AttachmentPicker` draws nothing
 * in place; it passes `Chooser` to `coverHost` together with `isVisible`. A pressed row goes
 * through `runOnce` to `chooseFrom`, which awaits the camera or the library, checks that the
 * dialog is still there, and calls `onClose` before `onImageSelect`. The close button, the
 * hardware back key and `onCloseSheets` lead to `onClose` as well, and the parent is the one to
 * change `isVisible`.
 */
import { BlurView } from 'expo-blur';
import { useEffect, useRef } from 'react';
import { type View as NativeView, StyleSheet, useWindowDimensions } from 'react-native';
import { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '@/core/translations';
import { useIsMounted } from '@/core/use-is-mounted';
import { useOneAtATime } from '@/core/use-one-at-a-time';
import { imageAssets } from '@/design-system/assets/image-assets';
import { normalizedSizes, rgba } from '@/design-system/tokens';
import { SCREEN_WIDTH } from '@/design-system/tokens/size-rule';
import { playHaptic } from '@/platform/haptics';
import { onHardwareBack } from '@/platform/hardware-back';
import { isAndroid } from '@/platform/os';
import { openSystemCamera, type PhotoResult, type PickedImage } from '@/platform/photo-library';
import { CloseButton } from '../close-button/close-button';
import { Image } from '../image/image';
import { handleImagePicker } from '../photos/prepare-photo';
import { useCameraPermission } from '../photos/use-camera-permission';
import { onCloseSheets } from '../sheet/close-sheets';
import { blurTarget, coverHost } from '../sheet/coverable-pages';
import { moveFocus } from '../sheet/move-focus';
import { useStableComponent } from '../sheet/use-stable-component';
import { AnimatedView } from '../view/view';
import { AttachmentPickerItem } from './attachment-picker-item';
import { CircularCameraIcon } from './circular-camera-icon';

type ChooserProps = {
  /** The chooser asks to be hidden. After a choice this comes just before `onImageSelect`. */
  onClose: () => void;
  /**
   * Not called after a cancelled pick, a refused permission or a source that fails.
   */
  onImageSelect: (image: PickedImage) => void;
  closeButtonTopPadding?: number;
};

/**
 * Shared by the fades and the focus timer, so the focus waits as long as the fade-in takes.
 */
const FADE_MS = 300;
const quality = isAndroid ? 1 : 0.5;

/** Lays itself over the whole screen and offers the camera or the photo library. */
export function AttachmentPicker({ isVisible, ...chooser }: ChooserProps & { isVisible: boolean }) {
  const Cover = useStableComponent(() => <Chooser {...chooser} />);
  coverHost.useHosted(Cover, isVisible);
  return null;
}

function Chooser({ onClose, onImageSelect, closeButtonTopPadding = 0 }: ChooserProps) {
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const { askPermission } = useCameraPermission();
  const firstRow = useRef<NativeView>(null);
  // Read after an await, so it has to be a live ref: a plain value would still be the one from the
  // render in which the row was pressed.
  const isOpen = useIsMounted();
  // A phone has one picker, and answers a second call at once with nothing.
  const runOnce = useOneAtATime();

  useEffect(() => {
    // What is still fading in takes no focus.
    let leadBack: (() => void) | undefined;
    // `leadBack` is set only once the timer has fired. A chooser removed after 100 ms clears the
    // timer and leaves the focus alone; one removed after 500 ms calls the function that
    // `moveFocus` returned.
    const timer = setTimeout(() => {
      leadBack = moveFocus(firstRow.current);
    }, FADE_MS);
    return () => {
      clearTimeout(timer);
      leadBack?.();
    };
  }, []);

  useEffect(
    () =>
      onHardwareBack(() => {
        onClose();
        // As in React Native's own back handling, true means that the press is dealt with, so the
        // page beneath does not go back as well.
        return true;
      }),
    [onClose],
  );
  useEffect(() => onCloseSheets(onClose), [onClose]);

  // Runs one source to its end. An undefined result, missing `assets` and an empty list all count
  // as no choice and leave the chooser open, so the other row can still be tried. A source that
  // throws is logged and leaves it open too.
  const chooseFrom = async (source: () => Promise<PhotoResult | undefined>) => {
    try {
      const photo = await source();
      const image = photo?.assets?.[0];
      // Once it has closed, somebody else may be waiting for a photo.
      if (!image || !isOpen.current) return;
      onClose();
      onImageSelect(image);
    } catch (error) {
      console.error('No photo could be chosen', error);
    }
  };
  // A refusal resolves to undefined, which `chooseFrom` treats like a cancelled pick.
  const takePhoto = async () => {
    const permission = await askPermission();
    return permission?.granted ? openSystemCamera({ squareCrop: true, quality }) : undefined;
  };
  // The library opens after the haptic call has settled. The outcome goes back to `chooseFrom`,
  // which also catches a failure of either step.
  const openLibrary = async () => {
    await playHaptic('success');
    return handleImagePicker({ allowsMultipleSelection: false, quality });
  };

  // The two rows share one `runOnce`, since both lead to the phone's picker; a separate guard for
  // each row would let them overlap.
  return (
    <AnimatedView
      role="dialog"
      aria-modal
      aria-label={t('askBotanist:photos')}
      entering={FadeIn.duration(FADE_MS)}
      exiting={FadeOut.duration(FADE_MS)}
      style={[styles.cover, { width: SCREEN_WIDTH, height }]}
    >
      <BlurView
        tint="light"
        intensity={30}
        blurMethod="dimezisBlurView"
        blurTarget={blurTarget}
        style={[styles.content, { paddingBottom: bottom + normalizedSizes.size5 }]}
      >
        <CloseButton
          enableTopInsets={false}
          style={[styles.topLeft, { top: top + closeButtonTopPadding }]}
          onPress={onClose}
        />
        <AttachmentPickerItem
          ref={firstRow}
          Icon={<CircularCameraIcon />}
          title={t('askBotanist:camera')}
          onPress={() => runOnce(() => chooseFrom(takePhoto))}
        />
        <AttachmentPickerItem
          Icon={<Image source={imageAssets.iosPhotos} style={styles.libraryPicture} />}
          title={t('askBotanist:photos')}
          onPress={() => runOnce(() => chooseFrom(openLibrary))}
        />
      </BlurView>
    </AnimatedView>
  );
}

/**
 * `cover` is held by its left and bottom edges, while `Chooser` sets its width and height from the
 * screen. In `topLeft`, `right: 'auto'` drops any right offset so that `left: 0` decides the side.
 */
const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    zIndex: 2,
    // The blur's own tint is too thin for the rows to stand out from dark pages.
    backgroundColor: rgba('white', 0.75),
  },
  content: { flex: 1, justifyContent: 'flex-end' },
  topLeft: { right: 'auto', left: 0 },
  libraryPicture: { width: 34, height: 34 },
});
