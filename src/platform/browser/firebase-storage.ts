/*
 * Opens the file storage of the shared Firebase app, at the emulator unless the hosted project is
 * used.
 */
import { connectStorageEmulator, getStorage } from 'firebase/storage';
import { settings } from '../settings';
import { firebaseApp } from './firebase-app';

export { deleteObject, getDownloadURL, ref, uploadBytes } from 'firebase/storage';

export const storage = getStorage(firebaseApp);

if (!settings.usesHostedProject) {
  const { hostname, port } = new URL(settings.fileStoreUrl);
  // `port` is empty when the address names none, hence 80.
  connectStorageEmulator(storage, hostname, Number(port || 80));
}
