import { CameraView } from 'expo-camera';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ImageFile } from './image-work';
import { useIsNewestPreview } from './newest-preview';

export { requestCameraPermission, useCameraPermission } from './camera-permission';

export interface CameraDevice {
  position: 'back' | 'front';
  hasFlash: boolean;
}

export interface CameraHandle {
  /** Takes a photo and returns its file. */
  takePhoto(): Promise<ImageFile>;
}

export interface CameraPreviewProps {
  device: CameraDevice;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CameraHandle>;
}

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
