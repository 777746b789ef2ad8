import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { WeeklyQuiz } from './schemas';

type RecordedAnswer = { id: number; title: string; isCorrect: boolean };

export type WeeklyQuizState = {
  weeklyQuiz: WeeklyQuiz | null;
  /** The answers of the run in progress; skipped questions add nothing. */
  quizResult: { totalCorrectAnswers: number; answers: RecordedAnswer[] };
  completedQuizId: number | null;
};

export const emptyQuizResult: WeeklyQuizState['quizResult'] = { totalCorrectAnswers: 0, answers: [] };

const initialState: WeeklyQuizState = {
  weeklyQuiz: null,
  quizResult: emptyQuizResult,
  completedQuizId: null,
};

const weeklyQuizSlice = createSlice({
  name: 'weeklyQuiz',
  initialState,
  reducers: {
    setWeeklyQuiz(state, { payload }: PayloadAction<WeeklyQuiz | null>) {
      state.weeklyQuiz = payload;
    },
    addQuizResult({ quizResult }, { payload }: PayloadAction<RecordedAnswer>) {
      if (payload.isCorrect) quizResult.totalCorrectAnswers += 1;
      quizResult.answers.push(payload);
    },
    clearQuizResult(state) {
      state.quizResult = emptyQuizResult;
    },
    setCompletedQuizId(state, { payload }: PayloadAction<number>) {
      state.completedQuizId = payload;
    },
  },
  selectors: { selectWeeklyQuiz: (state) => state },
});

export const { setWeeklyQuiz, addQuizResult, clearQuizResult, setCompletedQuizId } = weeklyQuizSlice.actions;
export const { selectWeeklyQuiz } = weeklyQuizSlice.selectors;
export const weeklyQuizReducer = weeklyQuizSlice.reducer;
