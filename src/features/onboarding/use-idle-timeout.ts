import { useEffect, useEffectEvent, useRef } from 'react';

type IdleTimeout = {
  enabled: boolean;
  idleTimeout: number;
  onCallback: () => unknown;
  repeat?: boolean;
  autoStart?: boolean;
};

/** A timer that can be started afresh, and calls what was given at the latest render. */
export function useIdleTimeout({
  enabled,
  idleTimeout,
  onCallback,
  repeat = false,
  autoStart = true,
}: IdleTimeout) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef({ enabled, idleTimeout, onCallback });
  useEffect(() => {
    latest.current = { enabled, idleTimeout, onCallback };
  });

  const clearIdleTimeout = () => clearTimeout(timer.current);
  const startIdleTimeout = () => {
    clearIdleTimeout();
    if (!latest.current.enabled) return;
    timer.current = setTimeout(async () => {
      if (!latest.current.enabled) return;
      await latest.current.onCallback();
      if (repeat) startIdleTimeout();
    }, latest.current.idleTimeout);
  };

  const startByItself = useEffectEvent(() => {
    if (autoStart) startIdleTimeout();
  });
  useEffect(() => {
    if (!enabled) clearTimeout(timer.current);
  }, [enabled]);
  useEffect(() => startByItself(), [idleTimeout]);
  useEffect(
    () => () => {
      // A callback may still be under way; it must not start the timer again.
      latest.current.enabled = false;
      clearTimeout(timer.current);
    },
    [],
  );

  return { startIdleTimeout, clearIdleTimeout };
}
