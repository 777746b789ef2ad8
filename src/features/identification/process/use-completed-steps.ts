import { useEffect, useEffectEvent, useState } from 'react';
import { PROCESS_STEPS } from './process-screen';

const LAST_STEP = PROCESS_STEPS - 1;

/** Ticks off a step each second, and holds the last one until the work is done. */
export function useCompletedSteps(isWorkDone: boolean, onStepsCompleted: () => void) {
  const [completedSteps, setCompletedSteps] = useState(0);
  const reportCompletion = useEffectEvent(onStepsCompleted);

  useEffect(() => {
    if (completedSteps >= LAST_STEP && !isWorkDone) return;
    const timer =
      completedSteps < PROCESS_STEPS
        ? setTimeout(() => setCompletedSteps(completedSteps + 1), 1000)
        : // Long enough to see the last check mark.
          setTimeout(reportCompletion, 500);
    return () => clearTimeout(timer);
  }, [completedSteps, isWorkDone]);

  return completedSteps;
}
