import { readFile } from './browser/read-file';
import { settings } from './settings';

const load = () => import('./browser/firebase-storage');

export const bucket = settings.fileStoreBucket;

/** Puts the file at a local address where `path` says. */
export async function putFile(path: string, address: string): Promise<void> {
  const [{ ref, storage, uploadBytes }, file] = await Promise.all([load(), readFile(address)]);
  await uploadBytes(ref(storage, path), file);
}

export async function getDownloadAddress(path: string): Promise<string> {
  const { getDownloadURL, ref, storage } = await load();
  return getDownloadURL(ref(storage, path));
}

export async function deleteFile(path: string): Promise<void> {
  const { deleteObject, ref, storage } = await load();
  await deleteObject(ref(storage, path));
}
