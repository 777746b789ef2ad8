import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PlantNote } from './schemas';

export const plantNotesSlice = createSlice({
  name: 'plantNotes',
  initialState: { selectedNote: null as PlantNote | null },
  reducers: {
    setSelectedNote(state, { payload }: PayloadAction<PlantNote | null>) {
      state.selectedNote = payload;
    },
  },
  selectors: { selectPlantNotes: (state) => state },
});

export const { setSelectedNote } = plantNotesSlice.actions;
export const { selectPlantNotes } = plantNotesSlice.selectors;
export const plantNotesReducer = plantNotesSlice.reducer;
