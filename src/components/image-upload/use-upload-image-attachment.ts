import { useState } from 'react';
import { t } from '@/core/translations';
import { showAlert } from '@/platform/alert';
import type { PickedImage } from '@/platform/photo-library';
import { generateImageFileName, getBucketAddress } from './image-path';
import { useFileStore } from './use-file-store';

export type UploadedImageAttachment = {
  /** Where the picture can be loaded from. */
  url: string;
  /** Where it lies: bucket, folders, file name. Notes and messages keep this. */
  bucketPath: string;
};

const LARGEST_FILE = 10 * 1024 * 1024;

const toObjectPath = (bucketPath: string) => bucketPath.slice(getBucketAddress().length + 1);

/** Puts a picked photo into the cloud, and remembers it so that it can be taken back. */
export function useUploadImageAttachment() {
  const { uploadFile, removeFile, isUploading } = useFileStore();
  const [attachmentRefPath, setAttachmentRefPath] = useState<string>();

  const uploadImageAttachment = async (
    { uri, fileSize = 0, mimeType }: Pick<PickedImage, 'uri' | 'fileSize' | 'mimeType'>,
    folder: string,
  ): Promise<UploadedImageAttachment | null> => {
    if (fileSize > LARGEST_FILE) {
      showAlert(t('askBotanist:attachmentError.title'), t('askBotanist:attachmentError.description'), [
        { text: t('askBotanist:attachmentError.submit') },
      ]);
      return null;
    }
    const objectPath = `${folder}/${generateImageFileName(uri, mimeType)}`;
    const bucketPath = `${getBucketAddress()}/${objectPath}`;
    setAttachmentRefPath(bucketPath);
    return { url: await uploadFile(objectPath, uri), bucketPath };
  };

  /** Nobody waits for a deletion, and one that fails leaves only a file that nothing names. */
  const removeImageAttachment = (bucketPath?: string) => {
    for (const path of [bucketPath, attachmentRefPath]) {
      if (path) removeFile(toObjectPath(path)).catch(() => {});
    }
  };

  return {
    uploadImageAttachment,
    removeImageAttachment,
    resetAttachmentPaths: () => setAttachmentRefPath(undefined),
    attachmentRefPath,
    isUploading,
  };
}
