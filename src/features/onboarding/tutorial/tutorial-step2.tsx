import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { logEvent } from '@/analytics';
import { useAppDispatch } from '@/core/hooks';
import { imageAssets } from '@/design-system/assets/image-assets';
import { PROCESS_STEPS, ProcessScreen } from '@/features/identification/process/process-screen';
import { setTutorialState } from './slice';

const STEP_MS = 2000;
/** In the server's catalogue. */
const EXAMPLE_PLANT_ID = 789;

/** Looks like an identification, and always finds the example plant. */
export function TutorialStep2() {
  const dispatch = useAppDispatch();
  const [completedSteps, setCompletedSteps] = useState(0);
  const isFocused = useIsFocused();
  useEffect(() => logEvent('dummy_process_requested'), []);

  const showPlant = useEffectEvent(() => {
    logEvent('tutorial_dummy_process_complete');
    dispatch(setTutorialState('completed'));
    router.replace({ pathname: '/plant-detail', params: { id: EXAMPLE_PLANT_ID, referrer: 'tutorial' } });
  });
  useEffect(() => {
    // Under another screen, such as the one for a lost connection, it would put the plant in that one's place.
    if (!isFocused) return;
    const timer = setTimeout(() => {
      if (completedSteps < PROCESS_STEPS) setCompletedSteps(completedSteps + 1);
      else showPlant();
    }, STEP_MS);
    return () => clearTimeout(timer);
  }, [completedSteps, isFocused]);

  return <ProcessScreen photo={imageAssets.examplePlant} completedSteps={completedSteps} />;
}
