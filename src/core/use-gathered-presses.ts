import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Acts on a press at once. Presses that follow within `pause` are gathered into one more action, taken when they
 * have stopped for as long; `cancel` forgets it.
 */
export function useGatheredPresses(act: (press: { isDelayed: boolean }) => void, pause: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isPressedAgain = useRef(false);
  const latest = useRef(act);
  useEffect(() => {
    latest.current = act;
  });

  const cancel = () => {
    clearTimeout(timer.current);
    timer.current = undefined;
    isPressedAgain.current = false;
  };
  const leave = useEffectEvent(cancel);
  useEffect(() => () => leave(), []);

  const settle = () => {
    const isActionDue = isPressedAgain.current;
    cancel();
    if (isActionDue) latest.current({ isDelayed: true });
  };
  const press = () => {
    const isFirst = timer.current === undefined;
    isPressedAgain.current = !isFirst;
    clearTimeout(timer.current);
    timer.current = setTimeout(settle, pause);
    if (isFirst) act({ isDelayed: false });
  };

  return { press, cancel };
}
