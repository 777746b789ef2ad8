import { skipToken } from '@reduxjs/toolkit/query';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { BadgeButton, type SheetHandle, SteadyView, View } from '@/components';
import { getState } from '@/core/app-store';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { showFailure } from '@/core/show-failure';
import { t } from '@/core/translations';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { ContentInputBox } from './composer/content-input-box';
import { EditNoteOptionsSheet } from './edit-note-options-sheet';
import { EmptyNoteView } from './empty-note-view';
import { readNotesAnew, useCreatePlantNoteMutation, useGetPlantNotesQuery } from './endpoints';
import { NoteCard } from './note-card';
import type { PlantNote } from './schemas';
import { forgetNote, returnNote, selectPlantNotes, setSelectedNote, writeNote } from './slice';
import type { Draft } from './use-note-draft';

/** How many notes show at first: with more, the field for a new one would be far below the screen. */
const FIRST_SHOWN = 10;

type PlantNotesProps = {
  /** The garden record of the plant. */
  plantGardenId?: string;
  /** A picked photo makes the composer taller. */
  onAttachmentAdded: () => void;
};

/** The page of notes that the user keeps on a garden plant. */
export function PlantNotes({ plantGardenId = '', onAttachmentAdded }: PlantNotesProps) {
  const { notes, isNoteUnderway, addNote } = useNotes(plantGardenId);
  const [isShowingAll, setIsShowingAll] = useState(false);
  const [heights, setHeights] = useState<Record<string, number>>({});
  const optionsRef = useRef<SheetHandle>(null);
  const dispatch = useAppDispatch();

  if (!notes) return null;

  const shownNotes = isShowingAll ? notes : notes.slice(0, FIRST_SHOWN);
  // A browser's `onLayout` tells of a new height, but not of a new place.
  const placeOf = (position: number) =>
    shownNotes.slice(0, position).reduce((place, { _id }) => place + (heights[_id] ?? 0), 0);

  const openOptions = (note: PlantNote) => {
    dispatch(setSelectedNote(note));
    optionsRef.current?.show();
  };

  return (
    <View style={styles.page}>
      {isNoteUnderway && <NoteCard isUploading />}
      {notes.length === 0 && <EmptyNoteView />}
      {shownNotes.map((note, position) => (
        <SteadyView
          key={note._id}
          // When a note goes, a page scrolled to its end moves down with all others (`ReactScrollView.onLayoutChange`).
          shown={`${isNoteUnderway} ${notes.length} ${placeOf(position)}`}
          onLayout={({ nativeEvent: { layout } }) =>
            setHeights((known) => ({ ...known, [note._id]: layout.height }))
          }
        >
          <NoteCard
            title={note.body}
            date={note.createdAt}
            imageUri={note.imageUrls}
            onOptionMenuPress={() => openOptions(note)}
          />
        </SteadyView>
      ))}
      {shownNotes.length < notes.length && (
        <BadgeButton title={t('common:showMore')} style={styles.more} onPress={() => setIsShowingAll(true)} />
      )}
      <ContentInputBox
        plantId={plantGardenId}
        onAttachmentAdded={onAttachmentAdded}
        onSendNotePost={addNote}
      />
      <EditNoteOptionsSheet sheetRef={optionsRef} />
    </View>
  );
}

function useNotes(plantId: string) {
  const { currentData, ...list } = useGetPlantNotesQuery(plantId || skipToken);
  const deletedIds = useAppSelector((state) => selectPlantNotes(state).deletedNoteIds);
  const notes = currentData?.filter(({ _id }) => !deletedIds.includes(_id));
  const [createNote, creation] = useCreatePlantNoteMutation();
  const isSending = useAppSelector((state) =>
    selectPlantNotes(state).unsentNotes.some((note) => note.plantId === plantId && note.isUnderWay),
  );
  const dispatch = useAppDispatch();

  // Until the list that holds the new note has come, too.
  const isListOlder = (creation.fulfilledTimeStamp ?? 0) > (list.fulfilledTimeStamp ?? 0);
  const isNoteUnderway = isSending || (list.isFetching && isListOlder);

  const addNote = async (draft: Draft) => {
    const note = { ...draft, plantId, isUnderWay: true, sentAfter: currentData?.[0]?.createdAt ?? '' };
    dispatch(writeNote(note));
    const { error } = await createNote({
      plantId,
      imagePaths: note.attachments.map(({ bucketRefPath }) => bucketRefPath),
      body: note.text || undefined,
    });
    if (!error) {
      dispatch(forgetNote(note));
      return logEvent('note_added', { plant_id: plantId, containsImage: note.attachments.length > 0 });
    }
    // Perhaps only the answer was lost, and the notes have it.
    await readNotesAnew(plantId);
    // Gone from the store, the note has arrived after all, or its writer has signed out.
    if (!getState().plantNotes.unsentNotes.includes(note)) return;
    dispatch(returnNote(note));
    showFailure();
  };

  return { notes, isNoteUnderway, addNote };
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    paddingTop: normalizedSizes.size5,
    paddingHorizontal: normalizedSizesWidth.size4,
  },
  more: { alignSelf: 'center', height: normalizedSizes.size9, marginBottom: normalizedSizes.size4 },
});
