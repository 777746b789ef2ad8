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

/** Photos are stored as JPEGs, but for what may be transparent. A browser's have addresses without a name. */
function imageExtension(uri: string, mimeType = '') {
  return /[./](png|webp)$/i.exec(mimeType || uri)?.[1]?.toLowerCase() ?? 'jpg';
}
