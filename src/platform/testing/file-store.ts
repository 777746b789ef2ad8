import { onReset } from './phone';

/** The stored files: local address by path. */
export const storedFiles = new Map<string, string>();
onReset(() => storedFiles.clear());

export const bucket = 'verdlet';

export async function putFile(path: string, address: string): Promise<void> {
  storedFiles.set(path, address);
}

export async function getDownloadAddress(path: string): Promise<string> {
  if (!storedFiles.has(path)) throw new Error('storage/object-not-found');
  return `https://files.test/${path}`;
}

export async function deleteFile(path: string): Promise<void> {
  if (!storedFiles.delete(path)) throw new Error('storage/object-not-found');
}
