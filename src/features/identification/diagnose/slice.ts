import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Diagnosis } from './schemas';

const diagnoseSlice = createSlice({
  name: 'diagnose',
  initialState: { diagnoses: [] as Diagnosis[] },
  reducers: {
    setDiagnoses(state, { payload }: PayloadAction<Diagnosis[]>) {
      state.diagnoses = payload;
    },
  },
  selectors: { selectDiagnose: (state) => state },
});

export const { setDiagnoses } = diagnoseSlice.actions;
export const { selectDiagnose } = diagnoseSlice.selectors;
export const diagnoseReducer = diagnoseSlice.reducer;
