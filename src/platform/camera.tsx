import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { CameraDevice, CameraPreviewProps } from './camera-types';
import { useIsNewestPreview } from './newest-preview';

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

const OPENING_TIME = 5000;
const pause = () => new Promise((resolve) => setTimeout(resolve, 50));

function OpenCamera({ device, style, ref }: CameraPreviewProps) {
  const view = useRef<CameraView>(null);
  const isOpen = useRef(false);

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      // Android never answers a request that comes before the camera is open.
      const latest = Date.now() + OPENING_TIME;
      while (!isOpen.current && Date.now() < latest) await pause();
      if (!isOpen.current || !view.current) throw new Error('The camera does not open');
      const { uri, width, height } = await view.current.takePictureAsync();
      return { uri, width, height };
    },
  }));

  const handleReady = () => {
    isOpen.current = true;
  };
  return <CameraView ref={view} facing={device.position} style={style} onCameraReady={handleReady} />;
}
