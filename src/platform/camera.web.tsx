import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { drawFrame, setCameraVideo } from './browser/camera-video';
import { saveCanvas } from './browser/save-canvas';
import { waitForCamera } from './camera-opening';
import type { CameraDevice, CameraPreviewProps } from './camera-types';
import { useIsPreviewOpen } from './open-preview';

export { waitForCamera } from './camera-opening';
export { requestCameraPermission, useCameraPermission } from './camera-permission';
export type * from './camera-types';

const DEVICES: CameraDevice[] = [
  { position: 'back', hasFlash: false },
  { position: 'front', hasFlash: false },
];

// A browser takes its time to list them, so it is asked before the first camera opens.
let devices: CameraDevice[] = [];
listDevices();

async function listDevices(): Promise<CameraDevice[]> {
  try {
    const found = await navigator.mediaDevices.enumerateDevices();
    devices = found.some(({ kind }) => kind === 'videoinput') ? DEVICES : [];
  } catch (error) {
    console.warn('The cameras could not be listed:', error);
  }
  return devices;
}

/** The cameras to choose from; empty until they are known. A single webcam serves for both positions. */
export function useCameraDevices(): CameraDevice[] {
  const [current, setCurrent] = useState(devices);
  useEffect(() => {
    // One may have been plugged in since.
    listDevices().then(setCurrent);
  }, []);
  return current;
}

function stopStream(stream: MediaStream): void {
  for (const track of stream.getTracks()) track.stop();
}

/** Shows what the camera sees. Needs the camera permission. */
export function CameraPreview({ device: { position }, style, ref }: CameraPreviewProps) {
  const video = useRef<HTMLVideoElement>(null);
  const isOpen = useIsPreviewOpen();

  useEffect(() => {
    const element = video.current;
    if (!element || !isOpen) return;
    const forgetVideo = setCameraVideo(element);
    const opening = navigator.mediaDevices.getUserMedia({
      video: {
        facingMode: { ideal: position === 'back' ? 'environment' : 'user' },
        width: { ideal: 1920 },
        height: { ideal: 1440 },
      },
    });
    let isShown = true;
    opening
      .then((stream) => {
        if (isShown) element.srcObject = stream;
      })
      .catch((error) => console.warn('The camera does not open:', error));
    return () => {
      isShown = false;
      forgetVideo();
      opening.then(stopStream).catch(() => {});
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
