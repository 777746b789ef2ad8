import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { BadgeButton, type SheetHandle, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { showFailure } from '@/core/show-failure';
import { t } from '@/core/translations';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { auth } from '@/platform/identity';
import { ContentInputBox } from './composer/content-input-box';
import { EditNoteOptionsSheet } from './edit-note-options-sheet';
import { EmptyNoteView } from './empty-note-view';
import { useCreatePlantNoteMutation, useGetPlantNotesQuery } from './endpoints';
import { NoteCard } from './note-card';
import type { PlantNote } from './schemas';
import { forgetUnsavedNote, keepUnsavedNote, selectPlantNotes, setSelectedNote } from './slice';
import type { Draft, NoteDraft } from './use-note-draft';

/** With more of them, the field for a new note would be far below the screen. */
const FIRST_SHOWN = 10;

type PlantNotesProps = {
  /** The garden record of the plant. */
  plantGardenId?: string;
  /** The next note. It belongs to the plant's page, so that it outlives a look at another one of its tabs. */
  draft: NoteDraft;
  /** A picked photo makes the composer taller. */
  onAttachmentAdded: () => void;
};

/** The page of notes that the user keeps on a garden plant. */
export function PlantNotes({ plantGardenId, draft, onAttachmentAdded }: PlantNotesProps) {
  const { notes, isNoteUnderway, addNote } = useNotes(plantGardenId);
  useUnsavedNote(draft, plantGardenId);
  const [isShowingAll, setIsShowingAll] = useState(false);
  const optionsRef = useRef<SheetHandle>(null);
  const dispatch = useAppDispatch();

  if (!notes) return null;

  const shownNotes = isShowingAll ? notes : notes.slice(0, FIRST_SHOWN);

  const openOptions = (note: PlantNote) => {
    dispatch(setSelectedNote(note));
    optionsRef.current?.show();
  };

  return (
    <View style={styles.page}>
      {isNoteUnderway && <NoteCard isUploading />}
      {notes.length === 0 && <EmptyNoteView />}
      {shownNotes.map((note) => (
        <NoteCard
          key={note._id}
          title={note.body}
          date={note.createdAt}
          imageUri={note.imageUrls}
          onOptionMenuPress={() => openOptions(note)}
        />
      ))}
      {shownNotes.length < notes.length && (
        <BadgeButton title={t('common:showMore')} style={styles.more} onPress={() => setIsShowingAll(true)} />
      )}
      <ContentInputBox draft={draft} onAttachmentAdded={onAttachmentAdded} onSendNotePost={addNote} />
      <EditNoteOptionsSheet sheetRef={optionsRef} />
    </View>
  );
}

function useNotes(plantId?: string) {
  const { currentData: notes, ...list } = useGetPlantNotesQuery(plantId || skipToken);
  const [createNote, creation] = useCreatePlantNoteMutation();
  const dispatch = useAppDispatch();

  // Until the list that holds the new note has come, too.
  const isListOlder = (creation.fulfilledTimeStamp ?? 0) > (list.fulfilledTimeStamp ?? 0);
  const isNoteUnderway = creation.isLoading || (list.isFetching && isListOlder);

  const addNote = async (note: Draft) => {
    if (!plantId) return;
    const writer = auth.currentUser?.uid;
    const { error } = await createNote({
      plantId,
      imagePaths: note.attachments.map(({ bucketRefPath }) => bucketRefPath),
      body: note.text || undefined,
    });
    if (error) {
      showFailure();
      // Somebody else may have signed in meanwhile.
      if (auth.currentUser?.uid === writer) dispatch(keepUnsavedNote({ ...note, plantId }));
      return;
    }
    logEvent('note_added', { plant_id: plantId, containsImage: note.attachments.length > 0 });
  };

  return { notes, isNoteUnderway, addNote };
}

/** Brings back what could not be saved, also to a writer who has left the plant's page meanwhile. */
function useUnsavedNote({ isEmpty, restore }: NoteDraft, plantId?: string) {
  const { unsavedNotes } = useAppSelector(selectPlantNotes);
  const dispatch = useAppDispatch();
  const unsaved = isEmpty && unsavedNotes.find((note) => note.plantId === plantId);

  useEffect(() => {
    if (!unsaved) return;
    restore(unsaved);
    dispatch(forgetUnsavedNote(unsaved));
  }, [unsaved, restore, dispatch]);
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    paddingTop: normalizedSizes.size5,
    paddingHorizontal: normalizedSizesWidth.size4,
  },
  more: { alignSelf: 'center', height: normalizedSizes.size9, marginBottom: normalizedSizes.size4 },
});
