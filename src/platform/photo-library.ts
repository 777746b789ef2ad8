import { type ImagePickerOptions, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import type { PhotoOptions, PhotoResult } from './photo-library-types';

export type * from './photo-library-types';

const toPickerOptions = ({ squareCrop, ...options }: PhotoOptions): ImagePickerOptions => ({
  ...options,
  mediaTypes: 'images',
  ...(squareCrop && { allowsEditing: true, aspect: [1, 1] }),
});

export function openPhotoLibrary(options: PhotoOptions = {}): Promise<PhotoResult> {
  return launchImageLibraryAsync({ ...toPickerOptions(options), legacy: true });
}

/** Takes one photo with the system's own camera screen. */
export function openSystemCamera(options: PhotoOptions = {}): Promise<PhotoResult> {
  return launchCameraAsync(toPickerOptions(options));
}
