import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import { accountChanged } from '@/core/identity/account-change';
import type { PlantNote } from './schemas';
import type { Draft } from './use-note-draft';

type UnsavedNote = Draft & { plantId: string };

const initialState = {
  selectedNote: null as PlantNote | null,
  /** What the server has not taken. It waits here until the plant's field for a new note is free. */
  unsavedNotes: [] as UnsavedNote[],
};

export const plantNotesSlice = createSlice({
  name: 'plantNotes',
  initialState,
  reducers: {
    setSelectedNote(state, { payload }: PayloadAction<PlantNote | null>) {
      state.selectedNote = payload;
    },
    keepUnsavedNote(state, { payload }: PayloadAction<UnsavedNote>) {
      state.unsavedNotes.push(payload);
    },
    forgetUnsavedNote(state, { payload }: PayloadAction<UnsavedNote>) {
      state.unsavedNotes = state.unsavedNotes.filter((note) => original(note) !== payload);
    },
  },
  extraReducers: (builder) => builder.addCase(accountChanged, () => initialState),
  selectors: { selectPlantNotes: (state) => state },
});

export const { setSelectedNote, keepUnsavedNote, forgetUnsavedNote } = plantNotesSlice.actions;
export const { selectPlantNotes } = plantNotesSlice.selectors;
export const plantNotesReducer = plantNotesSlice.reducer;
