import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type CropArea, clampCrop } from './crop-area';
import { openPicture } from './open-picture';

export interface ImageFile {
  uri: string;
  width: number;
  height: number;
}

export type { CropArea };

// As in a browser; the library's own quality, the highest, makes files four times as large.
const AS_JPEG = { format: SaveFormat.JPEG, compress: 0.92 };

/** Saves a resized copy as a JPEG; a side that is left out follows the picture's proportions. */
export async function resizeImage(
  uri: string,
  size: { width?: number; height?: number },
): Promise<ImageFile> {
  const image = await openPicture(uri, (picture) => picture.resize(size));
  return image.saveAsync(AS_JPEG);
}

/** Saves a copy of at most that width, without what the camera has noted beside the picture, such as the place. */
export async function copyImage(
  uri: string,
  format: 'jpeg' | 'png' | 'webp',
  maxWidth: number,
): Promise<ImageFile> {
  let image = await openPicture(uri);
  if (image.width > maxWidth) {
    image = await ImageManipulator.manipulate(image).resize({ width: maxWidth }).renderAsync();
  }
  return image.saveAsync({ ...AS_JPEG, format: format as SaveFormat });
}

/** Saves a part of a picture as a JPEG. What reaches beyond the picture is left out. */
export async function cropImage(uri: string, area: CropArea): Promise<ImageFile> {
  const original = await ImageManipulator.manipulate(uri).renderAsync();
  const cropped = await ImageManipulator.manipulate(original).crop(clampCrop(area, original)).renderAsync();
  return cropped.saveAsync(AS_JPEG);
}
