import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { waitForCamera } from './camera-opening';
import type { CameraDevice, CameraPreviewProps } from './camera-types';
import { useIsNewestPreview } from './newest-preview';

export { waitForCamera } from './camera-opening';
export { requestCameraPermission, useCameraPermission } from './camera-permission';
export type * from './camera-types';

const DEVICES: CameraDevice[] = [
  { position: 'back', hasFlash: true },
  { position: 'front', hasFlash: false },
];

/** The cameras to choose from; empty until they are known. */
export function useCameraDevices(): CameraDevice[] {
  return DEVICES;
}

/** Shows what the camera sees. Needs the camera permission. */
export function CameraPreview({ style, ...preview }: CameraPreviewProps) {
  return useIsNewestPreview() ? <OpenCamera style={style} {...preview} /> : <View style={style} />;
}

function OpenCamera({ device, style, ref }: CameraPreviewProps) {
  const view = useRef<CameraView>(null);
  const isOpen = useRef(false);

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      // Android never answers a request that comes before the camera is open.
      const camera = await waitForCamera(() => isOpen.current && view.current);
      const { uri, width, height } = await camera.takePictureAsync();
      return { uri, width, height };
    },
  }));

  const handleReady = () => {
    isOpen.current = true;
  };
  return <CameraView ref={view} facing={device.position} style={style} onCameraReady={handleReady} />;
}
