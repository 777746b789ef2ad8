import { ProcessScreen } from './process-screen';
import { useIdentificationProcess } from './use-identification-process';

/** Identifies the photos in the store, then makes way for the screen that fits the answer. */
export function IdentificationProcess() {
  const { isDone, showOutcome } = useIdentificationProcess();
  return <ProcessScreen isLastStepEnable={isDone} onStepsCompleted={showOutcome} />;
}
