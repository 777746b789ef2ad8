import { useEffect, useEffectEvent, useState } from 'react';
import { getPlantNoteImageBucketPath } from '@/components/image-upload/image-path';
import { tellOfFailedUpload } from '@/components/image-upload/tell-of-failed-upload';
import { useUploadImageAttachment } from '@/components/image-upload/use-upload-image-attachment';
import type { PickedImage } from '@/platform/photo-library';

export type NoteAttachment = {
  id: string;
  /** The box that shows it. */
  slot: number;
  /** Where it can be seen; empty for a stored photo that cannot be shown. */
  uri: string;
  /** What the server keeps of it. */
  bucketRefPath: string;
  isUploading: boolean;
};
export type Draft = { text: string; attachments: NoteAttachment[] };

/** A note that is being written. Its photos are uploaded as soon as they have been picked. */
export function useNoteDraft(draft: Draft, changeDraft: (change: (draft: Draft) => Draft) => void) {
  const [openSlot, setOpenSlot] = useState<number | null>(null);
  const { uploadImageAttachment } = useUploadImageAttachment();
  // Not the upload's own flag: a photo that was taken out again keeps nobody waiting.
  const isUploading = draft.attachments.some(({ bucketRefPath }) => !bucketRefPath);

  const changeAttachments = (change: (attachments: NoteAttachment[]) => NoteAttachment[]) =>
    changeDraft(({ text, attachments }) => ({ text, attachments: change(attachments) }));

  const fillSlot = async (slot: number, image: PickedImage | NoteAttachment) => {
    const { uri } = image;
    const added = { id: uri, slot, uri, bucketRefPath: '', isUploading: true };
    changeAttachments((attachments) => [...attachments.filter((attachment) => attachment !== image), added]);

    const folder = `${getPlantNoteImageBucketPath()}/${Date.now()}`;
    const stored = await tellOfFailedUpload(uploadImageAttachment(image, folder));
    const arrived = stored && {
      ...added,
      uri: stored.url,
      bucketRefPath: stored.bucketPath,
      isUploading: false,
    };
    // By now it may have been taken out again.
    changeAttachments((attachments) =>
      attachments.flatMap((attachment) => (attachment === added ? (arrived ?? []) : attachment)),
    );
  };

  // A photo that was on its way when the application ended.
  const brokenOff = draft.attachments.find(
    ({ bucketRefPath, isUploading }) => !bucketRefPath && !isUploading,
  );
  const uploadAnew = useEffectEvent((photo: NoteAttachment) => fillSlot(photo.slot, photo));
  useEffect(() => {
    if (brokenOff) void uploadAnew(brokenOff);
  }, [brokenOff]);

  return {
    ...draft,
    isUploading,
    setText: (text: string) => changeDraft(({ attachments }) => ({ text, attachments })),
    removeAttachment: (removed: NoteAttachment) =>
      changeAttachments((attachments) => attachments.filter((attachment) => attachment !== removed)),
    openPicker(slot: number) {
      if (!isUploading) setOpenSlot(slot);
    },
    /** For the `AttachmentPicker`. */
    picker: {
      isVisible: openSlot !== null,
      onClose: () => setOpenSlot(null),
      onImageSelect(image: PickedImage) {
        if (openSlot !== null) void fillSlot(openSlot, image);
      },
    },
  };
}

export type NoteDraft = ReturnType<typeof useNoteDraft>;
