import { useState } from 'react';
import {
  generateImageFileName,
  getBucketAddress,
  getChatImageBucketPath,
  toObjectPath,
} from '@/components/image-upload/image-path';
import { putPhoto } from '@/components/image-upload/put-photo';
import { refuseLargeImage } from '@/components/image-upload/refuse-large-image';
import { tellOfFailedUpload } from '@/components/image-upload/tell-of-failed-upload';
import { Credit } from '@/core/identity/credit';
import { readCredits } from '@/core/identity/endpoints';
import { t } from '@/core/translations';
import { showAlert } from '@/platform/alert';
import { deleteFile } from '@/platform/file-store';
import type { PickedImage } from '@/platform/photo-library';
import type { ChatPlace } from '../chat-records';
import { rememberPhoto } from './photo-addresses';

type Attachment = {
  /** What a message calls the photo: where it will lie in the file store. */
  path: string;
  /** Where it lies on this device. */
  uri: string;
  isUploading: boolean;
  /** Settles when the upload has ended: whether the photo arrived. */
  isStored: Promise<boolean>;
};

/** The photo that the next message will carry. It is uploaded as soon as it has been chosen. */
export function useAttachment(place: ChatPlace | null) {
  const [attachment, setAttachment] = useState<Attachment | null>(null);

  const uploadImage = async (image: PickedImage) => {
    if (!place || refuseLargeImage(image)) return;
    const { uri, mimeType } = image;
    const objectPath = `${getChatImageBucketPath()}/${place.id}/${generateImageFileName(uri, mimeType)}`;
    const path = `${getBucketAddress()}/${objectPath}`;
    const isStored = store(objectPath, uri);
    rememberPhoto(path, uri);
    setAttachment({ path, uri, isUploading: true, isStored });

    const arrived = await isStored;
    // By now it may have been sent or removed, and another one chosen.
    setAttachment((current) => {
      if (current?.path !== path) return current;
      return arrived ? { ...current, isUploading: false } : null;
    });
  };

  const removeImageAttachment = async () => {
    setAttachment(null);
    // A file that stays after all is one that nothing names.
    if (await attachment?.isStored) deleteFile(toObjectPath(attachment!.path)).catch(() => {});
  };

  /** Hands the photo over to a message; the next one goes without. */
  const takeAttachment = () => {
    setAttachment(null);
    return attachment ?? undefined;
  };

  return { attachment, uploadImage, removeImageAttachment, takeAttachment };
}

async function store(objectPath: string, uri: string) {
  const credit = (await readCredits())?.find(({ creditType }) => creditType === Credit.CHAT_IMAGE);
  if (credit?.balance === 0) showAlert(t('common:warning'), t('askBotanist:noImageUploadCredit'));
  if (!credit?.balance) return false;

  return (await tellOfFailedUpload(putPhoto(objectPath, uri).then(() => true))) === true;
}
