import { Directory, File, Paths } from 'expo-file-system';

export interface FilePart {
  uri: string;
  name: string;
  type: string;
}

/** Adds a local file to a form. The request finds its content type by itself. */
export async function appendFile(form: FormData, field: string, file: FilePart): Promise<void> {
  // Expo's `fetch` refuses React Native's record of an address: a part has to read itself (`convertFormData`).
  const part = { ...file, bytes: () => new File(file.uri).bytes() };
  form.append(field, part as unknown as Blob);
}

export async function getFileSize(uri: string): Promise<number> {
  return new File(uri).size;
}

/**
 * Deletes the photos that earlier runs have taken, chosen and resized, but for those at `kept`. The libraries that make
 * these files never do, and the system only when it runs out of room.
 */
export function deleteOldPhotos(kept: string[]): void {
  for (const name of ['Camera', 'ImageManipulator', 'ImagePicker']) {
    try {
      const folder = new Directory(Paths.cache, name);
      if (!folder.exists) continue;
      // Mostly all go, and one call for each of them would hold up the start.
      const photos = kept.length > 0 ? folder.list() : [folder];
      for (const photo of photos) {
        if (!kept.some((uri) => uri.endsWith(`/${photo.name}`))) photo.delete();
      }
    } catch (error) {
      console.log('Old photos could not be deleted:', error);
    }
  }
}
