/*
 * The contract between a page and the camera preview of either platform: the preview is given a
 * device, and its ref takes photos.
 */
import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ImageFile } from './image-work';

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
