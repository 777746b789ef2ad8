import type { PickedImage } from '@/platform/photo-library';

/** `pick` answers null when the user chooses nothing. */
type ImagePicker = { pick: () => Promise<PickedImage | null> };

let picker: ImagePicker | null = null;

export function registerImagePicker(newPicker: ImagePicker | null) {
  picker = newPicker;
}

/** Asks for a photo with the chooser that lies over the whole application. */
export async function pickImage(): Promise<PickedImage | null> {
  if (!picker) {
    throw new Error('ImagePicker is not registered. Ensure ImagePickerProvider is mounted.');
  }
  return picker.pick();
}
