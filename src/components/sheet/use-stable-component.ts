import { type FC, type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';

/**
 * A component that always draws with the latest `render` and is still the same component. What takes a component
 * (a backdrop, a footer) would mount it anew whenever it changed, and with it lose focus, presses and animations.
 */
export function useStableComponent<Props extends object>(render: (props: Props) => ReactNode): FC<Props> {
  const [slot] = useState(() => createSlot(render));
  useLayoutEffect(() => slot.fill(render), [slot, render]);
  return slot.Component;
}

function createSlot<Props>(initial: (props: Props) => ReactNode) {
  let render = initial;
  const listeners = new Set<() => void>();
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  return {
    fill(next: typeof render) {
      if (next === render) return;
      render = next;
      for (const listener of listeners) listener();
    },
    // biome-ignore lint/correctness/noComponentHookFactories: made once for each slot, which is the point
    Component: (props: Props) => useSyncExternalStore(subscribe, () => render)(props),
  };
}
