import { clampCrop } from '../crop-area';
import type { CropArea, ImageFile } from '../image-work';
import { phone } from './phone';

export type { CropArea, ImageFile };

/** Every picture has the size of the phone's photo. */
export const getImageSize = async (_uri: string) => ({
  width: phone.photo.width,
  height: phone.photo.height,
});

export async function resizeImage(
  uri: string,
  size: { width?: number; height?: number },
): Promise<ImageFile> {
  return { uri: `${uri}#resized`, width: size.width ?? 0, height: size.height ?? 0 };
}

export const copyImage = async (uri: string, _format: string): Promise<ImageFile> => ({
  uri: `${uri}#copied`,
  ...(await getImageSize(uri)),
});

export async function cropImage(uri: string, area: CropArea): Promise<ImageFile> {
  const { width, height } = clampCrop(area, phone.photo);
  return { uri: `${uri}#cropped`, width, height };
}
