import { type ImagePickerOptions, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';

export interface PhotoOptions {
  allowsMultipleSelection?: boolean;
  selectionLimit?: number;
  /** From 0 to 1. */
  quality?: number;
  /** Lets the user cut the photo to a square. */
  squareCrop?: boolean;
}

export interface PickedImage {
  uri: string;
  width: number;
  height: number;
  /** In bytes. */
  fileSize?: number;
  fileName?: string | null;
  mimeType?: string;
}

/** `assets` is null when the user cancelled. */
export interface PhotoResult {
  assets: PickedImage[] | null;
}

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
