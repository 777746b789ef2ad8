/*
 * Shows a camera screen whose picture is a fixed image, as the first screen of the tutorial. The
 * shutter leads to step 2, Close ends the tutorial and returns home, and the sheet on top offers a
 * way out to the real camera. Someone who arrives with the tutorial already completed is sent home
 * instead.
 */
import { router } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics';
import { Image, Text, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { TriangleDown } from '@/design-system/icons/triangle-down';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { GoHome } from '@/features/catalogue/frame/go-home';
import { CameraControlPanel } from '@/features/identification/camera/camera-control-panel';
import { CameraTopPanel } from '@/features/identification/camera/camera-top-panel';
import { ScanFrame } from '@/features/identification/camera/scan-frame';
import { PlantTypeSheet } from './plant-type-sheet';
import { selectTutorial, setTutorialState } from './slice';

/**
 * For the controls that are drawn to make the camera look real but do nothing here.
 */
const nothing = () => {};

/** Only once: a browser's Back button leads here again from the plant that was found. */
export function TutorialStep1() {
  const { tutorialState } = useAppSelector(selectTutorial);
  // Remembers the state at mount and ignores later changes. Close and the sheet's second button
  // set `completed` while this screen is still mounted; with the live value it would switch to
  // `GoHome` at that moment and compete with their own navigation.
  const [wasCompleted] = useState(tutorialState === 'completed');
  return wasCompleted ? <GoHome /> : <PreparedCamera />;
}

/** A camera that already looks at a plant: everybody's first photo succeeds. */
function PreparedCamera() {
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();

  const skip = () => {
    logEvent('lnd_tutorial_dismissed');
    // Comes before the navigation, so that home is not covered by the overlay again on arrival.
    dispatch(setTutorialState('completed'));
    // Goes back to the home already in the stack, dropping the tutorial screens above it, instead
    // of opening another.
    router.dismissTo('/(tabs)/home');
  };

  return (
    <View flex={1} color={colorTokens.base.black} pt={top} pb={bottom + normalizedSizes.size6}>
      <StatusBar style="light" />
      <View flex={1}>
        <CameraTopPanel onClosePress={skip} onCameraSwitchPress={nothing} />
        <View flex={1} radius={normalizedSizes.size4} style={styles.photo}>
          <Image source={imageAssets.examplePlant} style={StyleSheet.absoluteFill} />
          <ScanFrame />
        </View>
      </View>
      <CameraControlPanel
        onCameraShotPress={() => router.navigate('/tutorial-step-2')}
        onGalleryPress={nothing}
        onInfoPress={nothing}
      />
      <TutorialStep1Tooltip />
      <PlantTypeSheet />
    </View>
  );
}

/** Points at the shutter. */
function TutorialStep1Tooltip() {
  // The tooltip lies over the camera's controls, so `pointerEvents="none"` lets a touch on it
  // through to what is beneath.
  return (
    <View centerX pointerEvents="none" style={styles.tooltip}>
      <View
        centerX
        p={normalizedSizes.size4}
        radius={normalizedSizes.size4}
        color={colorTokens.base.white}
        style={styles.tooltipCard}
      >
        <Text weight="semibold" center>
          {t('tutorial:tooltipTapHere')}
        </Text>
        <Text variant="callout" center color={colorTokens.foreground.mediumEmphasis}>
          {t('tutorial:tooltipWhichPlant')}
        </Text>
      </View>
      <TriangleDown color={colorTokens.base.white} width={30} style={styles.tip} />
    </View>
  );
}

/**
 * The tooltip's distance from the bottom is scaled by screen height, while the tip's negative
 * `bottom` hangs the triangle below the card's lower edge.
 */
const styles = StyleSheet.create({
  photo: { overflow: 'hidden' },
  tooltip: {
    position: 'absolute',
    bottom: normalize(145, 'height'),
    left: normalizedSizes.size15,
    right: normalizedSizes.size15,
  },
  tooltipCard: { alignSelf: 'stretch' },
  tip: { position: 'absolute', bottom: -normalizedSizes.size3 },
});
