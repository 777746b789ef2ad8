import { MessageField, View } from '@/components';
import { normalizedSizes } from '@/design-system/tokens';
import { MAX_NOTE_LENGTH } from '../constants';
import { PhotoSlots } from '../photo-slots';
import type { NoteDraft } from '../use-note-draft';

/** The text of a new note, below its photos. */
export const TextInput = ({ draft }: { draft: NoteDraft }) => (
  <MessageField maxLength={MAX_NOTE_LENGTH} value={draft.text} onChangeText={draft.setText}>
    {draft.attachments.length > 0 && (
      <View row space={normalizedSizes.size2} px={normalizedSizes.size2} pt={normalizedSizes.size2}>
        <PhotoSlots draft={draft} />
      </View>
    )}
  </MessageField>
);
