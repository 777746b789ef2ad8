import { putFile } from '@/platform/file-store';
import { copyImage } from '@/platform/image-work';

/** Stores a photo without the place where it was taken, in the format that the path's extension names. */
export async function putPhoto(path: string, address: string) {
  const extension = path.split('.').at(-1);
  const { uri } = await copyImage(address, extension === 'png' || extension === 'webp' ? extension : 'jpeg');
  await putFile(path, uri);
}
