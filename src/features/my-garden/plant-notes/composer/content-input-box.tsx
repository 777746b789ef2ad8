import { useEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { AttachmentInput, AttachmentPicker, SendButton, View } from '@/components';
import { getState } from '@/core/app-store';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { setScrollEnabled } from '@/features/catalogue/plant/slice';
import { playHaptic } from '@/platform/haptics';
import { findNextNote, selectPlantNotes, writeNote } from '../slice';
import { type Draft, useNoteDraft } from '../use-note-draft';
import { TextInput } from './text-input';

const MIN_LENGTH = 2;

type ContentInputBoxProps = {
  plantId: string;
  onAttachmentAdded: () => void;
  onSendNotePost: (post: Draft) => void;
};

/** Where a new note is written. */
export function ContentInputBox({ plantId, onAttachmentAdded, onSendNotePost }: ContentInputBoxProps) {
  const draft = useNextNote(plantId);
  const { text, attachments, isUploading, picker } = draft;
  const hasPhotos = attachments.length > 0;
  useStillPage(picker.isVisible);

  const send = () => {
    void playHaptic('light');
    Keyboard.dismiss();
    onSendNotePost({ text, attachments: [...attachments].sort((a, b) => a.slot - b.slot) });
  };

  return (
    <View row space={normalizedSizesWidth.size2} py={normalizedSizes.size2} style={styles.row}>
      {!hasPhotos && <AttachmentInput onAddAttachment={() => draft.openPicker(0)} />}
      <TextInput draft={draft} />
      <SendButton disabled={isUploading || (text.length < MIN_LENGTH && !hasPhotos)} onPress={send} />
      <AttachmentPicker
        {...picker}
        closeButtonTopPadding={normalizedSizes.size3}
        onImageSelect={(image) => {
          picker.onImageSelect(image);
          onAttachmentAdded();
        }}
      />
    </View>
  );
}

/** The plant's next note stands in the store: it outlives its page and the application. */
function useNextNote(plantId: string) {
  const { unsentNotes } = useAppSelector(selectPlantNotes);
  const dispatch = useAppDispatch();
  return useNoteDraft(findNextNote(unsentNotes, plantId), (change) => {
    const note = findNextNote(getState().plantNotes.unsentNotes, plantId);
    dispatch(writeNote({ ...note, ...change(note) }));
  });
}

/** Keeps the plant's page from scrolling below the chooser. */
function useStillPage(isStill: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isStill) return;
    dispatch(setScrollEnabled(false));
    return () => void dispatch(setScrollEnabled(true));
  }, [isStill, dispatch]);
}

const styles = StyleSheet.create({ row: { alignItems: 'flex-end', marginTop: 'auto' } });
