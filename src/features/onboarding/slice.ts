import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const onboardingSlice = createSlice({
  name: 'onboarding',
  initialState: { currentGetStartedStep: 0 },
  reducers: {
    setCurrentGetStartedStep(state, { payload }: PayloadAction<number>) {
      state.currentGetStartedStep = payload;
    },
    incrementGetStartedStep(state) {
      state.currentGetStartedStep += 1;
    },
    resetGetStartedStep(state) {
      state.currentGetStartedStep = 0;
    },
  },
  selectors: { selectCurrentGetStartedStep: (state) => state.currentGetStartedStep },
});

export const { setCurrentGetStartedStep, incrementGetStartedStep, resetGetStartedStep } =
  onboardingSlice.actions;
export const { selectCurrentGetStartedStep } = onboardingSlice.selectors;
export const onboardingReducer = onboardingSlice.reducer;
