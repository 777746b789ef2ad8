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
export function CameraPreview({ device, style, ref }: CameraPreviewProps) {
  const view = useRef<CameraView>(null);
  const isNewest = useIsNewestPreview();

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      if (!view.current) throw new Error('The camera is not shown');
      const { uri, width, height } = await view.current.takePictureAsync();
      return { uri, width, height };
    },
  }));

  return isNewest ? <CameraView ref={view} facing={device.position} style={style} /> : <View style={style} />;
}
