import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { accountChanged } from '@/core/identity/account-change';
import type { SnapHistoryItem } from './schemas';

export const newestSnapsFirst = (items: SnapHistoryItem[]) =>
  [...items].sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt));

const initialState = { snapHistory: [] as SnapHistoryItem[] };

const snapHistorySlice = createSlice({
  name: 'snapHistory',
  initialState,
  reducers: {
    setSnapHistory(state, { payload }: PayloadAction<SnapHistoryItem[]>) {
      state.snapHistory = payload;
    },
    removeSnapHistoryItem(state, { payload }: PayloadAction<string>) {
      state.snapHistory = state.snapHistory.filter((item) => item.processId !== payload);
    },
    undoRemoveSnapHistoryItem(state, { payload }: PayloadAction<SnapHistoryItem>) {
      state.snapHistory = newestSnapsFirst([...state.snapHistory, payload]);
    },
  },
  extraReducers: (builder) => builder.addCase(accountChanged, () => initialState),
  selectors: { selectSnapHistory: (state) => state },
});

export const { setSnapHistory, removeSnapHistoryItem, undoRemoveSnapHistoryItem } = snapHistorySlice.actions;
export const { selectSnapHistory } = snapHistorySlice.selectors;
export const snapHistoryReducer = snapHistorySlice.reducer;
