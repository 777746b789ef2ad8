/*
 * Keeps the language code: 'en' until initTranslations sets the device's, which stays here even
 * when there are no texts in that language.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const settingsSlice = createSlice({
  name: 'settings',
  initialState: { language: 'en' },
  reducers: {
    setLanguage(state, { payload }: PayloadAction<string>) {
      state.language = payload;
    },
  },
  selectors: { selectSettings: (state) => state },
});

export const { setLanguage } = settingsSlice.actions;
export const { selectSettings } = settingsSlice.selectors;
export const settingsReducer = settingsSlice.reducer;
