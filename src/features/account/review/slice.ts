/*
 * Holds the counts and flags by which the application decides when to ask for a review. Other code
 * raises the counts and compares them; the reducers only record. A sheet is drawn while its flag
 * is true, and its closing sets the flag back.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export type ReviewState = {
  /** Successful server identifications so far. */
  userReviewProcessCount: number;
  /** The count at which a sheet was last raised; 0 reads as never. */
  lastUserReviewShownAtCount: number;
  shouldShowUserReviewSheet: boolean;
  addToGardenReviewCount: number;
  /** The user opened the store page from a sheet or sent feedback: no trigger shows anything again. */
  hasEngagedCustomReview: boolean;
  shouldShowHelpReviewSheet: boolean;
};

const initialState: ReviewState = {
  userReviewProcessCount: 0,
  lastUserReviewShownAtCount: 0,
  shouldShowUserReviewSheet: false,
  addToGardenReviewCount: 0,
  hasEngagedCustomReview: false,
  shouldShowHelpReviewSheet: false,
};

const reviewSlice = createSlice({
  name: 'review',
  initialState,
  reducers: {
    incrementUserReviewProcessCount(state) {
      state.userReviewProcessCount += 1;
    },
    // Records the present count without opening the user review sheet: with 5 identifications, the
    // last shown count becomes 5.
    markUserReviewTriggered(state) {
      state.lastUserReviewShownAtCount = state.userReviewProcessCount;
    },
    // Flag and count change in one action, so no reader sees the sheet raised with the old count.
    showUserReviewSheet(state) {
      state.shouldShowUserReviewSheet = true;
      state.lastUserReviewShownAtCount = state.userReviewProcessCount;
    },
    // Leaves the recorded count alone, so that closing doesn't forget when the sheet was shown.
    hideUserReviewSheet(state) {
      state.shouldShowUserReviewSheet = false;
    },
    incrementAddToGardenReviewCount(state) {
      state.addToGardenReviewCount += 1;
    },
    setHasEngagedCustomReview(state, { payload }: PayloadAction<boolean>) {
      state.hasEngagedCustomReview = payload;
    },
    // Touches no count, unlike `showUserReviewSheet`; recording the moment takes
    // `markUserReviewTriggered` as well.
    showHelpReviewSheet(state) {
      state.shouldShowHelpReviewSheet = true;
    },
    hideHelpReviewSheet(state) {
      state.shouldShowHelpReviewSheet = false;
    },
  },
  selectors: {
    selectReview: (state) => state,
    selectShouldShowUserReviewSheet: (state) => state.shouldShowUserReviewSheet,
    selectShouldShowHelpReviewSheet: (state) => state.shouldShowHelpReviewSheet,
  },
});

export const {
  incrementUserReviewProcessCount,
  markUserReviewTriggered,
  showUserReviewSheet,
  hideUserReviewSheet,
  incrementAddToGardenReviewCount,
  setHasEngagedCustomReview,
  showHelpReviewSheet,
  hideHelpReviewSheet,
} = reviewSlice.actions;
/**
 * These take the root state and look for the slice under its name, `review`, so the reducer must
 * be mounted there.
 */
export const { selectReview, selectShouldShowUserReviewSheet, selectShouldShowHelpReviewSheet } =
  reviewSlice.selectors;
export const reviewReducer = reviewSlice.reducer;
