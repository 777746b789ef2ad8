import { useIsFocused } from 'expo-router';
import { type Ref, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NoCameraPermission, View } from '@/components';
import { useAppDispatch } from '@/core/hooks';
import { leavePage } from '@/core/leave-page';
import { Theme, useTheme } from '@/design-system/theme';
import { normalizedSizes } from '@/design-system/tokens';
import {
  type CameraDevice,
  type CameraHandle,
  CameraPreview,
  useCameraDevices,
  useCameraPermission,
} from '@/platform/camera';
import { resetCapturedImages } from '../slice';
import { CameraTopPanel } from './camera-top-panel';
import { ScanFrame } from './scan-frame';

/** What the camera sees, behind the frame that a photo is cut to. */
export function Camera({ ref }: { ref?: Ref<CameraHandle> }) {
  const dispatch = useAppDispatch();
  const permission = useCameraPermission();
  const devices = useCameraDevices();
  const [position, setPosition] = useState<CameraDevice['position']>('back');
  const device = devices.find((candidate) => candidate.position === position);
  useDarkTheme();

  const handleClosePress = () => {
    dispatch(resetCapturedImages());
    leavePage();
  };
  const handleCameraSwitchPress = () => setPosition(position === 'back' ? 'front' : 'back');

  // Until the answer is known the view stays dark: a panel that flashes by would look like a fault.
  if (device && permission && !permission.granted) {
    return (
      <View flex={1}>
        <NoCameraPermission />
      </View>
    );
  }
  return (
    <View flex={1}>
      {/* The panel stays without a camera at this position, so that nobody gets stuck there. */}
      <CameraTopPanel onClosePress={handleClosePress} onCameraSwitchPress={handleCameraSwitchPress} />
      <View flex={1} radius={normalizedSizes.size5} style={styles.preview}>
        {device && permission && (
          <>
            <CameraPreview ref={ref} device={device} style={StyleSheet.absoluteFill} />
            <ScanFrame />
          </>
        )}
      </View>
    </View>
  );
}

function useDarkTheme() {
  const isFocused = useIsFocused();
  const { setTheme } = useTheme();
  useEffect(() => {
    if (!isFocused) return;
    setTheme(Theme.DARK);
    return () => setTheme(Theme.LIGHT);
  }, [isFocused, setTheme]);
}

const styles = StyleSheet.create({ preview: { overflow: 'hidden' } });
