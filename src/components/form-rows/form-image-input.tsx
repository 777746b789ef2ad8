import { useRef, useState } from 'react';
import { AttachmentBox } from '../attachment-box/attachment-box';
import { getChatImageBucketPath } from '../image-upload/image-path';
import { tellOfFailedUpload } from '../image-upload/tell-of-failed-upload';
import { useUploadImageAttachment } from '../image-upload/use-upload-image-attachment';
import { View } from '../view/view';
import { formRow, RowLabel } from './form-row';
import { pickImage } from './image-picker-registry';

type FormImageInputProps = {
  label: string;
  /** The chat whose folder keeps the photo. */
  chatId: string;
  /** Told where the photo lies, and null once it has been removed. */
  onImageSelect: (bucketPath: string | null) => void;
  onImageUploading: (isUploading: boolean) => void;
};

/** A row for one photo, which is uploaded as soon as it is chosen. */
export function FormImageInput({ label, ...photo }: FormImageInputProps) {
  const { url, isUploading, add, remove } = usePhoto(photo);
  return (
    <View style={[formRow.frame, formRow.padded]}>
      <RowLabel>{label}</RowLabel>
      <AttachmentBox
        url={url}
        uploading={isUploading}
        uploadIcon="cloud-upload"
        style={{ backgroundColor: '#F5F5F5' }}
        onAddImage={add}
        onRemoveAttachment={remove}
      />
    </View>
  );
}

function usePhoto({ chatId, onImageSelect, onImageUploading }: Omit<FormImageInputProps, 'label'>) {
  const { uploadImageAttachment } = useUploadImageAttachment();
  const [url, setUrl] = useState<string | null>(null);
  const [isUploading, setIsUploading] = useState(false);
  // A photo may be removed, and another one chosen, while the first is still on its way: only the latest reports.
  const latest = useRef(0);

  const reportUploading = (flag: boolean) => {
    setIsUploading(flag);
    onImageUploading(flag);
  };

  const add = async () => {
    const attempt = ++latest.current;
    const isCurrent = () => attempt === latest.current;
    let uploaded: { bucketPath: string } | null | undefined;
    try {
      const image = await pickImage();
      if (image && isCurrent()) {
        setUrl(image.uri);
        reportUploading(true);
        const folder = `${getChatImageBucketPath()}/${chatId}`;
        uploaded = await tellOfFailedUpload(uploadImageAttachment(image, folder));
      }
    } catch (error) {
      console.error('The photo could not be attached', error);
    }
    if (!isCurrent()) return;
    if (uploaded) onImageSelect(uploaded.bucketPath);
    else setUrl(null);
    reportUploading(false);
  };

  const remove = () => {
    latest.current++;
    setUrl(null);
    onImageSelect(null);
    if (isUploading) reportUploading(false);
  };

  return { url, isUploading, add, remove };
}
