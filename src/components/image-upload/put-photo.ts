import { putFile } from '@/platform/file-store';
import { getFileSize } from '@/platform/files';
import { copyImage } from '@/platform/image-work';
import { LARGEST_FILE } from './refuse-large-image';

/** Wider than any phone's screen. What a camera takes would never arrive on a slow line. */
const LARGEST_WIDTH = 2000;

/** Stores a photo without the place where it was taken, in the format that the path's extension names. */
export async function putPhoto(path: string, address: string) {
  const extension = path.split('.').at(-1);
  const format = extension === 'png' || extension === 'webp' ? extension : 'jpeg';
  let copy = await copyImage(address, format, LARGEST_WIDTH);
  // Saved anew, a photo may be larger than the one that was accepted.
  while ((await getFileSize(copy.uri)) > LARGEST_FILE) {
    copy = await copyImage(address, format, Math.round(copy.width * 0.8));
  }
  await putFile(path, copy.uri);
}
