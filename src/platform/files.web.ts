import { readFile } from './browser/read-file';

export interface FilePart {
  uri: string;
  name: string;
  type: string;
}

/** Adds a local file to a form. The request finds its content type by itself. */
export async function appendFile(
  form: FormData,
  field: string,
  { uri, name, type }: FilePart,
): Promise<void> {
  const content = await readFile(uri);
  form.append(field, new Blob([content], { type }), name);
}

export async function getFileSize(uri: string): Promise<number> {
  return (await readFile(uri)).size;
}

/** A browser keeps photos in memory, and lets them go with the page. */
export function deleteOldPhotos(_kept: string[]): void {}
