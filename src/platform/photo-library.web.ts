import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { cropImage } from './image-work';
import type { PhotoOptions, PhotoResult, PickedImage } from './photo-library-types';

export type * from './photo-library-types';

/** A browser's file chooser knows no limit. */
export async function openPhotoLibrary(options: PhotoOptions = {}): Promise<PhotoResult> {
  const { allowsMultipleSelection, selectionLimit } = options;
  const { assets } = await launchImageLibraryAsync({ allowsMultipleSelection, mediaTypes: 'images' });
  return { assets: assets?.slice(0, selectionLimit || undefined) ?? null };
}

/** Takes a photo where the browser can, and else a file; a square is cut from its middle. */
export async function openSystemCamera({ squareCrop }: PhotoOptions = {}): Promise<PhotoResult> {
  const { assets } = await launchCameraAsync({ mediaTypes: 'images' });
  if (!assets || !squareCrop) return { assets };
  return { assets: await Promise.all(assets.map(cropToSquare)) };
}

function cropToSquare({ uri, width, height }: PickedImage): Promise<PickedImage> {
  const side = Math.min(width, height);
  return cropImage(uri, {
    originX: (width - side) / 2,
    originY: (height - side) / 2,
    width: side,
    height: side,
  });
}
