import { ImageManipulator, type ImageManipulatorContext } from 'expo-image-manipulator';

/** In pixels. More than that on a side, as panoramas have it, is too much for some phones' graphics chips. */
const LARGEST_SIDE = 4000;

/** Opens a picture whole, or smaller where the phone can't. */
export async function openPicture(uri: string, change = (picture: ImageManipulatorContext) => picture) {
  try {
    return await change(ImageManipulator.manipulate(uri)).renderAsync();
  } catch {
    const { Image } = await import('expo-image');
    const smaller = await Image.loadAsync(uri, { maxWidth: LARGEST_SIDE, maxHeight: LARGEST_SIDE });
    return change(ImageManipulator.manipulate(smaller)).renderAsync();
  }
}
