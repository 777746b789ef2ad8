/*
 * Puts the camera page together and leaves its behaviour to one hook, which supplies the state,
 * the handlers and the refs. Preview, type selector and control panel share the height in a
 * column; the mode switch, the slots of a set and the loading view are separate layers after them.
 * The hook reaches the preview, the slots and the candidates through the refs given to them here.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { View } from '@/components';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { PotentialResultModal } from '../candidates/potential-result-modal';
import { Camera } from './camera';
import { CameraControlPanel } from './camera-control-panel';
import { CameraFeatureTypeSwitch } from './camera-feature-type-switch';
import { CameraLoading } from './camera-loading';
import { IdentificationTypeSelector } from './identification-type-selector';
import { MultipleImageSlots } from './multiple-image-slots';
import { TutorialModal } from './tutorial-modal';
import { useIdentificationCamera } from './use-identification-camera';

/** Where every identification by camera or photo library starts. */
export function IdentificationCamera() {
  const { top, bottom } = useSafeAreaInsets();
  // The slots are mounted for sets alone, so their ref is null while single photos are taken.
  const screen = useIdentificationCamera();
  return (
    <View
      flex={1}
      color={colorTokens.base.black}
      pt={top}
      pb={bottom + normalizedSizes.size6}
      style={styles.screen}
    >
      <TutorialModal currentType={screen.tutorialType} />
      <Camera ref={screen.camera} />
      <IdentificationTypeSelector onChange={screen.handleIdentificationTypeChange} />
      <CameraControlPanel
        isShutterDisabled={screen.isShutterDisabled}
        onCameraShotPress={screen.handleCameraShotPress}
        onGalleryPress={screen.handleGalleryPress}
        onInfoPress={screen.handleInfoPress}
      />
      <PotentialResultModal ref={screen.candidates} />
      <View pointerEvents="box-none" style={[styles.modes, { bottom: bottom + normalize(208, 'height') }]}>
        <CameraFeatureTypeSwitch type={screen.identificationType} onChange={screen.handleModeChange} />
      </View>
      {screen.isMultiple && <MultipleImageSlots ref={screen.slots} />}
      {screen.isBusy && <CameraLoading />}
    </View>
  );
}

/**
 * Absolute children ignore the padding of their parent, which is why the mode switch adds the
 * bottom inset to its own offset. Its layer spans the full width, and box-none lets touches beside
 * the switch through.
 */
const styles = StyleSheet.create({
  // Quick presses beside a label would select its text in a browser.
  screen: { userSelect: 'none' },
  modes: { position: 'absolute', left: 0, right: 0 },
});
