/*
 * Records how far the tutorial has come and whether its entry event was logged. The overlay on
 * home reads both, and the tutorial's screens set the state to `completed` as they leave.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type TutorialState = {
  tutorialState: 'not_started' | 'started' | 'completed';
  /** The event of the first sight of the overlay has been logged. */
  hasSeenTutorialOverlay: boolean;
};

const initialState: TutorialState = { tutorialState: 'not_started', hasSeenTutorialOverlay: false };

const tutorialSlice = createSlice({
  name: 'tutorial',
  initialState,
  reducers: {
    // Accepts any state after any other; the order is up to the callers.
    setTutorialState(state, { payload }: PayloadAction<TutorialState['tutorialState']>) {
      state.tutorialState = payload;
    },
    setHasSeenTutorialOverlay(state, { payload }: PayloadAction<boolean>) {
      state.hasSeenTutorialOverlay = payload;
    },
  },
  selectors: { selectTutorial: (state) => state },
});

export const { setTutorialState, setHasSeenTutorialOverlay } = tutorialSlice.actions;
/**
 * Returns the whole slice, so a component using it renders again when either field changes.
 */
export const { selectTutorial } = tutorialSlice.selectors;
export const tutorialReducer = tutorialSlice.reducer;
