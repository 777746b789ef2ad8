import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { Dimensions, View } from 'react-native';
import { waitForCamera } from './camera-opening';
import type { CameraDevice, CameraPreviewProps } from './camera-types';
import type { ImageFile } from './image-work';
import { openPicture } from './open-picture';
import { useIsPreviewOpen } from './open-preview';

export { waitForCamera } from './camera-opening';
export { requestCameraPermission, useCameraPermission } from './camera-permission';
export type * from './camera-types';

const DEVICES: CameraDevice[] = [
  { position: 'back', hasFlash: true },
  { position: 'front', hasFlash: false },
];

/** The cameras to choose from. */
export function useCameraDevices(): CameraDevice[] {
  return DEVICES;
}

/** Shows what the camera sees. Needs the camera permission. */
export function CameraPreview({ style, ...preview }: CameraPreviewProps) {
  return useIsPreviewOpen() ? <OpenCamera style={style} {...preview} /> : <View style={style} />;
}

function OpenCamera({ device, style, ref }: CameraPreviewProps) {
  const view = useRef<CameraView>(null);
  const isOpen = useRef(false);

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      // Before the camera is open, `ExpoCameraView.takePicture` never answers.
      const camera = await waitForCamera(() => isOpen.current && view.current);
      const { uri, width, height } = await camera.takePictureAsync();
      const window = Dimensions.get('window');
      return width > height && window.width < window.height ? turnBack(uri) : { uri, width, height };
    },
  }));

  const handleReady = () => {
    isOpen.current = true;
  };
  return <CameraView ref={view} facing={device.position} style={style} onCameraReady={handleReady} />;
}

/**
 * Held sideways, a phone turns its photos, but not this screen. Most people hold its top to the left then: a quarter
 * clockwise brings back what the preview showed. A photo at its full size may not fit into memory twice.
 */
async function turnBack(uri: string): Promise<ImageFile> {
  const photo = await openPicture(uri, (picture) => picture.resize({ width: 2000 }).rotate(90));
  return photo.saveAsync();
}
