import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import { accountChanged } from '@/core/identity/account-change';
import { forgetPlant } from '../slice';
import type { PlantNote } from './schemas';
import type { Draft } from './use-note-draft';

export type UnsentNote = Draft & {
  plantId: string;
  /** Handed to the server, which has yet to answer. */
  isUnderWay?: boolean;
  /** The time of the newest note when it was handed over. */
  sentAfter?: string;
};

const initialState = {
  selectedNote: null as PlantNote | null,
  /** What is being written and what the server has not confirmed, latest first. It outlives the application. */
  unsentNotes: [] as UnsentNote[],
  /** Notes that the server has deleted: a list that was asked for before may still hold them. */
  deletedNoteIds: [] as string[],
};

/** What stands in the plant's field for a new note. */
export const findNextNote = (notes: UnsentNote[], plantId: string): UnsentNote =>
  notes.find((note) => note.plantId === plantId && !note.isUnderWay) ?? {
    plantId,
    text: '',
    attachments: [],
  };

/** An answer that was lost says nothing: only the notes tell whether the server has this one. */
const isAmong = (notes: PlantNote[], { plantId, text, attachments, sentAfter }: UnsentNote) =>
  notes.some(
    (note) =>
      sentAfter !== undefined &&
      (note.createdAt ?? '') > sentAfter &&
      note.plantId === plantId &&
      (note.body ?? '') === text &&
      String(note.imagePaths) === String(attachments.map(({ bucketRefPath }) => bucketRefPath)),
  );

export const plantNotesSlice = createSlice({
  name: 'plantNotes',
  initialState,
  reducers: {
    setSelectedNote(state, { payload }: PayloadAction<PlantNote | null>) {
      state.selectedNote = payload;
    },
    hideDeletedNote(state, { payload }: PayloadAction<string>) {
      state.deletedNoteIds.push(payload);
    },
    /** Takes the place of what stood in the plant's field for a new note. */
    writeNote(state, { payload }: PayloadAction<UnsentNote>) {
      const previous = findNextNote(state.unsentNotes, payload.plantId);
      state.unsentNotes = state.unsentNotes.filter((note) => note !== previous);
      if (payload.text || payload.attachments.length > 0) state.unsentNotes.unshift(payload);
    },
    /** Back to its writer: the server has not taken it. */
    returnNote(state, { payload }: PayloadAction<UnsentNote>) {
      const returned = state.unsentNotes.find((note) => original(note) === payload);
      if (returned) returned.isUnderWay = false;
    },
    forgetNote(state, { payload }: PayloadAction<UnsentNote>) {
      state.unsentNotes = state.unsentNotes.filter((note) => original(note) !== payload);
    },
    forgetArrivedNotes(state, { payload }: PayloadAction<PlantNote[]>) {
      state.unsentNotes = state.unsentNotes.filter((note) => !isAmong(payload, note));
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(accountChanged, () => initialState)
      .addCase(forgetPlant, (state, { payload }) => {
        state.unsentNotes = state.unsentNotes.filter(({ plantId }) => plantId !== payload);
      }),
  selectors: {
    selectPlantNotes: (state) => state,
    selectUnsentPhotos: ({ unsentNotes }) =>
      unsentNotes.flatMap(({ attachments }) =>
        attachments.filter(({ bucketRefPath }) => !bucketRefPath).map(({ uri }) => uri),
      ),
  },
});

export const { setSelectedNote, hideDeletedNote, writeNote, returnNote, forgetNote, forgetArrivedNotes } =
  plantNotesSlice.actions;
export const { selectPlantNotes, selectUnsentPhotos } = plantNotesSlice.selectors;
export const plantNotesReducer = plantNotesSlice.reducer;
