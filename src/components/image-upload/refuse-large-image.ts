import { t } from '@/core/translations';
import { showAlert } from '@/platform/alert';
import type { PickedImage } from '@/platform/photo-library';

export const LARGEST_FILE = 10 * 1024 * 1024;

/** Whether the file store would not take the image, which the user is told. Some pickers don't know the size. */
export function refuseLargeImage({ fileSize = 0 }: Pick<PickedImage, 'fileSize'>) {
  if (fileSize <= LARGEST_FILE) return false;
  showAlert(t('askBotanist:attachmentError.title'), t('askBotanist:attachmentError.description'), [
    { text: t('askBotanist:attachmentError.submit') },
  ]);
  return true;
}
