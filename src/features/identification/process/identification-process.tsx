import { useState } from 'react';
import { useAppSelector } from '@/core/hooks';
import { selectIdentification } from '../slice';
import { ProcessScreen } from './process-screen';
import { useCompletedSteps } from './use-completed-steps';
import { useIdentificationProcess } from './use-identification-process';

/** Identifies the photos in the store, then makes way for the screen that fits the answer. */
export function IdentificationProcess() {
  const { capturedImages } = useAppSelector(selectIdentification);
  // The photos are let go while this screen is still sliding away.
  const [photo] = useState(capturedImages[0]);
  const { isDone, showOutcome } = useIdentificationProcess();
  const completedSteps = useCompletedSteps(isDone, showOutcome);
  return <ProcessScreen photo={photo?.originalPhotoURL} completedSteps={completedSteps} />;
}
