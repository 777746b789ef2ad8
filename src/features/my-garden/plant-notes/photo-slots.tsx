import type { ViewStyle } from 'react-native';
import { AttachmentBox } from '@/components';
import type { NoteDraft } from './use-note-draft';

const SLOTS = [0, 1, 2];

/** The boxes for a note's photos, filled and empty ones. */
export function PhotoSlots({ draft, style }: { draft: NoteDraft; style?: ViewStyle }) {
  return SLOTS.map((slot) => {
    const photo = draft.attachments.find((attachment) => attachment.slot === slot && attachment.uri);
    return (
      <AttachmentBox
        key={slot}
        style={style}
        url={photo?.uri}
        uploading={photo?.isUploading}
        onAddImage={() => draft.openPicker(slot)}
        onRemoveAttachment={() => photo && draft.removeAttachment(photo)}
      />
    );
  });
}
