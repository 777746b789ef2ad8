import { File } from 'expo-file-system';

export interface FilePart {
  uri: string;
  name: string;
  type: string;
}

/** Adds a local file to a form. The request finds its content type by itself. */
export async function appendFile(form: FormData, field: string, file: FilePart): Promise<void> {
  // Expo's `fetch` refuses React Native's record of an address: it wants a part that can read itself.
  const part = { ...file, bytes: () => new File(file.uri).bytes() };
  form.append(field, part as unknown as Blob);
}

export async function getFileSize(uri: string): Promise<number> {
  return new File(uri).size;
}
