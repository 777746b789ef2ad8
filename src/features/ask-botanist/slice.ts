/*
 * Keeps the one question that the form has prepared until it is replaced or reset. The form writes
 * it as a whole, and an empty message stands for none, so readers need no null check.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { accountChanged } from '@/core/identity/account-change';
import type { PredefinedMessage } from './schemas';

const noMessage: PredefinedMessage = { title: '', question: '', image: null };

const askBotanistSlice = createSlice({
  name: 'ask-botanist',
  reducerPath: 'askBotanist',
  initialState: { predefinedMessage: noMessage },
  reducers: {
    // A second question takes the place of the first; nothing is queued.
    setPredefinedMessage(state, { payload }: PayloadAction<PredefinedMessage>) {
      state.predefinedMessage = payload;
    },
    resetPredefinedMessage(state) {
      state.predefinedMessage = noMessage;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(accountChanged, (state) => {
      // What one user has prepared must not be left to the next account.
      state.predefinedMessage = noMessage;
    }),
  selectors: {
    selectAskBotanist: (state) => state,
    selectPredefinedMessage: (state) => state.predefinedMessage,
  },
});

export const { setPredefinedMessage, resetPredefinedMessage } = askBotanistSlice.actions;
export const { selectAskBotanist, selectPredefinedMessage } = askBotanistSlice.selectors;
export const askBotanistReducer = askBotanistSlice.reducer;
