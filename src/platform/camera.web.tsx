import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { drawFrame, setCameraVideo } from './browser/camera-video';
import { saveCanvas } from './browser/save-canvas';
import { closeCamera, openCamera } from './camera-access.web';
import { waitForCamera } from './camera-opening';
import { refreshCameraPermission } from './camera-permission';
import type { CameraDevice, CameraPreviewProps } from './camera-types';
import { useIsPreviewOpen } from './open-preview';

export { waitForCamera } from './camera-opening';
export { requestCameraPermission, useCameraPermission } from './camera-permission';
export type * from './camera-types';

const DEVICES: CameraDevice[] = [
  { position: 'back', hasFlash: false },
  { position: 'front', hasFlash: false },
];

/** The cameras to choose from. A single webcam serves for both positions. */
export const useCameraDevices = (): CameraDevice[] => DEVICES;

/** Shows what the camera sees. Needs the camera permission. */
export function CameraPreview({ device: { position }, style, ref }: CameraPreviewProps) {
  const video = useRef<HTMLVideoElement>(null);
  const isOpen = useIsPreviewOpen();

  useEffect(() => {
    const element = video.current;
    if (!element || !isOpen) return;
    const forgetVideo = setCameraVideo(element);
    const opening = openCamera({
      facingMode: { ideal: position === 'back' ? 'environment' : 'user' },
      width: { ideal: 1920 },
      height: { ideal: 1440 },
    });
    let isShown = true;
    opening
      .then((stream) => {
        if (isShown) element.srcObject = stream;
      })
      .catch((error) => {
        console.warn('The camera does not open:', error);
        // Whoever has none sees so in place of a black page.
        return refreshCameraPermission();
      });
    return () => {
      isShown = false;
      forgetVideo();
      opening.then(closeCamera).catch(() => {});
    };
  }, [position, isOpen]);

  useImperativeHandle(ref, () => ({
    takePhoto: async () => saveCanvas(await waitForCamera(drawFrame)),
  }));

  const mirrored = position === 'front' ? { transform: 'scaleX(-1)' } : {};
  return (
    <View style={[{ overflow: 'hidden' }, style]}>
      <video
        autoPlay
        muted
        playsInline
        ref={video}
        style={{ width: '100%', height: '100%', objectFit: 'cover', ...mirrored }}
      />
    </View>
  );
}
