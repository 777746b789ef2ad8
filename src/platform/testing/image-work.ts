import { clampCrop } from '../crop-area';
import type { CropArea, ImageFile } from '../image-work';
import { phone } from './phone';

export type { CropArea, ImageFile };

export async function resizeImage(
  uri: string,
  size: { width?: number; height?: number },
): Promise<ImageFile> {
  return { uri: `${uri}#resized`, width: size.width ?? 0, height: size.height ?? 0 };
}

/** Every picture has the size of the phone's photo. */
export const copyImage = async (uri: string, _format: string, maxWidth: number): Promise<ImageFile> => ({
  uri: `${uri}#copied`,
  width: Math.min(phone.photo.width, maxWidth),
  height: phone.photo.height,
});

export async function cropImage(uri: string, area: CropArea): Promise<ImageFile> {
  const { width, height } = clampCrop(area, phone.photo);
  return { uri: `${uri}#cropped`, width, height };
}
