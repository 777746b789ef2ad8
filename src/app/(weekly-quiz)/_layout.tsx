/*
 * Stacks the quiz routes and clears the stored result when the group is left.
 */
import { useEffect } from 'react';
import { dispatch } from '@/core/app-store';
import { clearQuizResult } from '@/features/home/weekly-quiz/slice';
import { GroupStack } from '@/shell/group-stack';

export default function Layout() {
  useClearedAnswers();
  return (
    <GroupStack
      backGesture={false}
      screens={['weekly-quiz-intro', 'weekly-quiz-question', 'weekly-quiz-result', 'weekly-quiz-unavailable']}
    />
  );
}

/** Whoever leaves the quiz starts it afresh. */
function useClearedAnswers() {
  // Only the cleanup does work: it runs when the layout unmounts, not between quiz screens.
  useEffect(() => () => void dispatch(clearQuizResult()), []);
}
