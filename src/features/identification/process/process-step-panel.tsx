import { useEffect, useEffectEvent, useState } from 'react';
import { ProgressStep, View } from '@/components';
import { type TranslationKey, t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';

const steps: TranslationKey[] = ['process:step1', 'process:step2', 'process:step3'];
const LAST_STEP = steps.length - 1;

type ProcessStepPanelProps = {
  /** The work is done: the last step may complete. */
  isLastStepEnable: boolean;
  onStepsCompleted: () => void;
};

/** Ticks off a step each second, and holds the last one until the work is done. */
export function ProcessStepPanel({ isLastStepEnable, onStepsCompleted }: ProcessStepPanelProps) {
  const completedSteps = useCompletedSteps(isLastStepEnable, onStepsCompleted);
  return (
    <View flex={1} space={normalizedSizes.size5}>
      {steps.map((step, index) => (
        <ProgressStep key={step} text={t(step)} isCompleted={index < completedSteps} />
      ))}
    </View>
  );
}

function useCompletedSteps(isLastStepEnable: boolean, onStepsCompleted: () => void) {
  const [completedSteps, setCompletedSteps] = useState(0);
  const reportCompletion = useEffectEvent(onStepsCompleted);

  useEffect(() => {
    if (completedSteps >= LAST_STEP && !isLastStepEnable) return;
    const timer =
      completedSteps < steps.length
        ? setTimeout(() => setCompletedSteps(completedSteps + 1), 1000)
        : // Long enough to see the last check mark.
          setTimeout(reportCompletion, 500);
    return () => clearTimeout(timer);
  }, [completedSteps, isLastStepEnable]);

  return completedSteps;
}
