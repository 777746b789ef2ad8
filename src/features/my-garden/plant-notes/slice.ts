import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { accountChanged } from '@/core/identity/account-change';
import type { PlantNote } from './schemas';

const initialState = { selectedNote: null as PlantNote | null };

export const plantNotesSlice = createSlice({
  name: 'plantNotes',
  initialState,
  reducers: {
    setSelectedNote(state, { payload }: PayloadAction<PlantNote | null>) {
      state.selectedNote = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(accountChanged, () => initialState),
  selectors: { selectPlantNotes: (state) => state },
});

export const { setSelectedNote } = plantNotesSlice.actions;
export const { selectPlantNotes } = plantNotesSlice.selectors;
export const plantNotesReducer = plantNotesSlice.reducer;
