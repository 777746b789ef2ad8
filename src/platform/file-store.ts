import {
  connectStorageEmulator,
  deleteObject,
  getDownloadURL,
  getStorage,
  putFile as putLocalFile,
  ref,
} from '@react-native-firebase/storage';
import { settings } from './settings';

const storage = getStorage();

if (!settings.usesHostedProject) {
  const { hostname, port } = new URL(settings.fileStoreUrl);
  connectStorageEmulator(storage, hostname, Number(port || 80));
}

/** The bucket of the project that the application is built for. */
export const { bucket } = ref(storage);

/** Puts the file at a local address where `path` says. */
export async function putFile(path: string, address: string): Promise<void> {
  await putLocalFile(ref(storage, path), address);
}

export function getDownloadAddress(path: string): Promise<string> {
  return getDownloadURL(ref(storage, path));
}

export function deleteFile(path: string): Promise<void> {
  return deleteObject(ref(storage, path));
}
