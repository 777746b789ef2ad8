import { bucket } from '@/platform/file-store';
import { auth } from '@/platform/identity';

/** The current instant, as a name: eight digits of the date, "T", nine of the time, "Z". */
export const generateUniqueIdFromDate = () => new Date().toISOString().replace(/[^A-Z0-9]/g, '');

/** What every stored path begins with. */
export const getBucketAddress = () => bucket;

/** Where a stored photo lies inside its bucket. */
export const toObjectPath = (bucketPath: string) => bucketPath.slice(getBucketAddress().length + 1);

export const getPlantNoteImageBucketPath = () => `plant-note-images/${auth.currentUser?.uid}`;
export const getChatImageBucketPath = () => `chat-images/${auth.currentUser?.uid}`;

export function generateImageFileName(uri: string, mimeType?: string) {
  return `${generateUniqueIdFromDate()}.${imageExtension(uri, mimeType)}`;
}

/** A browser's photos have addresses without a name, so the type has to tell. */
function imageExtension(uri: string, mimeType = '') {
  const fileName = uri.split('/').at(-1) ?? '';
  const written = /\.([a-z0-9]{1,5})$/i.exec(fileName);
  const typed = /^image\/([a-z0-9]{1,5})$/i.exec(mimeType);
  return written?.[1] ?? typed?.[1]?.replace('jpeg', 'jpg') ?? 'jpg';
}
