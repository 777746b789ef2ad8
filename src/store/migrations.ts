import type { PersistedState } from 'redux-persist';
import type { ReviewState } from '@/features/account/review/slice';
import { restoreReview } from './transforms';

type StoredState = PersistedState & Record<string, unknown>;

/** Changes fields of a slice; a slice that was never stored is not made up. */
function patch(state: StoredState, name: string, change: (slice: Record<string, unknown>) => object) {
  const slice = state[name] as Record<string, unknown> | undefined;
  return slice ? { ...state, [name]: { ...slice, ...change(slice) } } : state;
}

/** Each step brings the stored state up to the version that names it. */
export const migrations: Record<number, (state: StoredState) => StoredState> = {
  1: (state) => state,
  2: (state) => patch(state, 'reminders', () => ({ isVacationModeEnabled: false })),
  3: (state) => ({ ...state, gardenTips: { tips: [] } }),
  4: (state) => patch(state, 'identification', () => ({ reviewSheetStatus: 'NOT_SHOWN_YET' })),
  5: (state) => state,
  6: (state) =>
    patch(state, 'remoteConfig', ({ values }) => ({
      values: {
        ...(values as object),
        isExecutionTimerActive: true,
        isExecutionTimerFirstSessionOnly: true,
      },
    })),
  7: ({ happyMoment, ...state }) =>
    happyMoment ? { ...state, review: restoreReview(happyMoment as Partial<ReviewState>) } : state,
};
