import { useState } from 'react';
import type { PickedImage } from '@/platform/photo-library';
import { generateImageFileName, getBucketAddress, toObjectPath } from './image-path';
import { refuseLargeImage } from './refuse-large-image';
import { useFileStore } from './use-file-store';

export type UploadedImageAttachment = {
  /** Where the picture can be loaded from. */
  url: string;
  /** Where it lies: bucket, folders, file name. Notes and messages keep this. */
  bucketPath: string;
};

/** Puts a picked photo into the cloud, and remembers it so that it can be taken back. */
export function useUploadImageAttachment() {
  const { uploadFile, removeFile, isUploading } = useFileStore();
  const [attachmentRefPath, setAttachmentRefPath] = useState<string>();

  const uploadImageAttachment = async (
    image: Pick<PickedImage, 'uri' | 'fileSize' | 'mimeType'>,
    folder: string,
  ): Promise<UploadedImageAttachment | null> => {
    if (refuseLargeImage(image)) return null;
    const { uri, mimeType } = image;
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
