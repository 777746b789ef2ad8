import { type ComponentType, useId, useLayoutEffect, useSyncExternalStore } from 'react';

export type Hosted = {
  id: string;
  Component: ComponentType;
  /** On its way out: what lies behind is free again. */
  isLeaving: boolean;
};

/** A place where components draw what belongs above them, wherever in the tree they stand themselves. */
export function createHost() {
  let shown: Hosted[] = [];
  const listeners = new Set<() => void>();

  const show = (next: Hosted[]) => {
    shown = next;
    for (const listener of listeners) listener();
  };
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };

  return {
    /** The latest is on top. */
    useShown: () => useSyncExternalStore(subscribe, () => shown),

    /** Draws `Component` in the host for as long as `isOpen`. */
    useHosted: (Component: ComponentType, isOpen: boolean, isLeaving = false) => {
      const id = useId();
      useLayoutEffect(() => {
        if (!isOpen) return;
        show([...shown, { id, Component, isLeaving: false }]);
        return () => show(shown.filter((hosted) => hosted.id !== id));
      }, [id, Component, isOpen]);
      useLayoutEffect(() => {
        if (!shown.some((hosted) => hosted.id === id && hosted.isLeaving !== isLeaving)) return;
        show(shown.map((hosted) => (hosted.id === id ? { ...hosted, isLeaving } : hosted)));
      }, [id, isLeaving]);
    },
  };
}

export const isCovering = ({ isLeaving }: Hosted) => !isLeaving;
