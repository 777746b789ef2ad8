import type { RootState } from '@/core/app-store';
import { useAppSelector } from '@/core/hooks';

type Answer = { data?: unknown; error?: unknown };

/** Whether start-up's request has had no answer at all yet, good or bad: the time for a skeleton. */
export const useIsAwaited = (selectAnswer: (state: RootState) => Answer) =>
  useAppSelector((state) => {
    const { data, error } = selectAnswer(state);
    return data === undefined && error === undefined;
  });
