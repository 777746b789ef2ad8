import { useRef, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { logEvent } from '@/analytics/log-event';

/** How long a step takes to fade out, and the next one to fade in. */
export const DEBOUNCED_NEXT_MS = 350;

const fade = { duration: DEBOUNCED_NEXT_MS };

/** The step that is shown, and fading moves to another. */
export function useSteps() {
  const [step, setStep] = useState(0);
  const stepOpacity = useSharedValue(1);
  const fading = useAnimatedStyle(() => ({ opacity: stepOpacity.get() }));
  const latestMove = useRef(0);

  const arrive = (next: number, move: number) => {
    // Another move began, or the calculator closed, before this one had faded out.
    if (move !== latestMove.current) return;
    setStep(next);
    logEvent(`btn_wc_step_${next}`);
    stepOpacity.set(withTiming(1, fade));
  };
  const moveTo = (next: number) => {
    latestMove.current++;
    const move = latestMove.current;
    stepOpacity.set(withTiming(0, fade, () => scheduleOnRN(arrive, next, move)));
  };
  const cancelMove = () => {
    latestMove.current++;
  };
  const startAgain = () => {
    cancelMove();
    setStep(0);
    stepOpacity.set(1);
  };

  return { step, fading, moveTo, cancelMove, startAgain };
}
