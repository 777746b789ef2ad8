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

/**
 * Takes one photo with the system's own camera screen. It comes without its size: the square is saved far larger than
 * what is sent of it, and nobody could take a smaller one.
 */
export async function openSystemCamera(options: PhotoOptions = {}): Promise<PhotoResult> {
  const { assets } = await launchCameraAsync(toPickerOptions(options));
  return { assets: assets?.map((photo) => ({ ...photo, fileSize: undefined })) ?? null };
}
