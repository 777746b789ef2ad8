/*
 * Holds the history on view together with the ids of entries taken off it. Removing an entry
 * records its id, which keeps it out of lists loaded meanwhile, until the removal is either
 * settled or undone.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { accountChanged } from '@/core/identity/account-change';
import type { SnapHistoryItem } from './schemas';

/**
 * Sorts a copy, since sort works in place and neither the state nor a cached answer may be
 * changed.
 */
export const newestSnapsFirst = (items: SnapHistoryItem[]) =>
  [...items].sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt));

const initialState = {
  snapHistory: [] as SnapHistoryItem[],
  /** Process ids of deletions that the server hasn't confirmed yet: loaded lists still hold them. */
  removedIds: [] as string[],
};

const snapHistorySlice = createSlice({
  name: 'snapHistory',
  initialState,
  reducers: {
    setSnapHistory(state, { payload }: PayloadAction<SnapHistoryItem[]>) {
      state.snapHistory = payload.filter(({ processId }) => !state.removedIds.includes(processId));
    },
    removeSnapHistoryItem(state, { payload }: PayloadAction<string>) {
      // The id must stay recorded after the entry is gone from view, or the next list would bring
      // it back.
      state.removedIds.push(payload);
      state.snapHistory = state.snapHistory.filter((item) => item.processId !== payload);
    },
    /** The next list of the server tells whether the entry is still there. */
    settleSnapHistoryRemoval(state, { payload }: PayloadAction<string>) {
      // Lifts the filter only: the entry isn't put back, even if the deletion failed. That is left
      // to the next list.
      state.removedIds = state.removedIds.filter((id) => id !== payload);
    },
    undoRemoveSnapHistoryItem(state, { payload }: PayloadAction<SnapHistoryItem>) {
      state.removedIds = state.removedIds.filter((id) => id !== payload.processId);
      // An entry that is already listed isn't added twice, so a repeated undo does no harm.
      if (state.snapHistory.some(({ processId }) => processId === payload.processId)) return;
      state.snapHistory = newestSnapsFirst([...state.snapHistory, payload]);
    },
  },
  // Drops the recorded ids along with the entries.
  extraReducers: (builder) => builder.addCase(accountChanged, () => initialState),
  selectors: { selectSnapHistory: (state) => state },
});

export const { setSnapHistory, removeSnapHistoryItem, settleSnapHistoryRemoval, undoRemoveSnapHistoryItem } =
  snapHistorySlice.actions;
export const { selectSnapHistory } = snapHistorySlice.selectors;
export const snapHistoryReducer = snapHistorySlice.reducer;
