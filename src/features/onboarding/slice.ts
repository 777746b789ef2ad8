/*
 * Holds the get-started screen's current step and whether a sign-in is under way, for components
 * that share them through the store.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const onboardingSlice = createSlice({
  name: 'onboarding',
  // While somebody signs in, the screen behind must not go on.
  initialState: { currentGetStartedStep: 0, isSigningIn: false },
  reducers: {
    setCurrentGetStartedStep(state, { payload }: PayloadAction<number>) {
      state.currentGetStartedStep = payload;
    },
    incrementGetStartedStep(state) {
      // Nothing here caps the step, so whoever picks content by it must keep it in range.
      state.currentGetStartedStep += 1;
    },
    resetGetStartedStep(state) {
      state.currentGetStartedStep = 0;
    },
    setIsSigningIn(state, { payload }: PayloadAction<boolean>) {
      state.isSigningIn = payload;
    },
  },
  selectors: {
    selectCurrentGetStartedStep: (state) => state.currentGetStartedStep,
    selectIsSigningIn: (state) => state.isSigningIn,
  },
});

export const { setCurrentGetStartedStep, incrementGetStartedStep, resetGetStartedStep, setIsSigningIn } =
  onboardingSlice.actions;
/**
 * These take the root state and look under the `onboarding` key, so the reducer must be mounted
 * there.
 */
export const { selectCurrentGetStartedStep, selectIsSigningIn } = onboardingSlice.selectors;
export const onboardingReducer = onboardingSlice.reducer;
