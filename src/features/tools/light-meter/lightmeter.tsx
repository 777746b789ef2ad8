/*
 * Shows the back camera's picture with the meter's card on top, or a notice when the camera is not
 * allowed. Until the permission is known, and on a phone without a back camera, there is just the
 * close button on black. The card is mounted together with the preview, so readings are taken only
 * while there is a picture.
 */
import { StatusBar } from 'expo-status-bar';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton, NoCameraPermission, type SheetHandle, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { CameraPreview, useCameraDevices, useCameraPermission } from '@/platform/camera';
import { parseLightTitle } from './light-value';
import { LightmeterCard } from './lightmeter-card';
import { LightmeterInfoModal } from './lightmeter-info-modal';
import { useLightValue } from './use-light-value';

/** How much light falls where the phone is pointed. */
export function Lightmeter() {
  const { top, bottom } = useSafeAreaInsets();
  const permission = useCameraPermission();
  const camera = useCameraDevices().find(({ position }) => position === 'back');
  // Covers a permission that isn't known yet as well as a refused one. It also tells TypeScript
  // that the camera is defined where the preview is rendered.
  const isMeasuring = camera !== undefined && permission?.granted === true;

  return (
    <View flex={1} color={colorTokens.base.black} style={{ paddingTop: top, paddingBottom: bottom }}>
      <StatusBar style="light" />
      {permission && !permission.granted ? (
        <NoCameraPermission />
      ) : (
        <>
          <CloseButton />
          {isMeasuring && (
            <View flex={1} style={styles.picture}>
              <CameraPreview device={camera} style={StyleSheet.absoluteFill} />
              <Meter />
            </View>
          )}
        </>
      )}
    </View>
  );
}

/**
 * A component of its own, so that the timer in useLightValue() starts and stops with the preview,
 * and a new reading renders the card again but not the camera.
 */
function Meter() {
  // Starts at the dark value, so the card reads dark until the first reading a second later.
  const lightValue = useLightValue();
  const help = useRef<SheetHandle>(null);
  return (
    <View style={styles.card}>
      <LightmeterCard
        lightValue={lightValue}
        title={t(parseLightTitle(lightValue))}
        onHelpPress={() => help.current?.show()}
      />
      <LightmeterInfoModal sheetRef={help} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: normalize(20), overflow: 'hidden' },
  card: { position: 'absolute', bottom: normalizedSizes.size5, left: normalize(20), right: normalize(20) },
});
