import type { KeyboardEvent } from 'react';

const KEY_STEPS: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

/** Arrow keys choose the next day; the Tab key stops at one day and then leaves the strip. */
export const stripKeys = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const steps = KEY_STEPS[event.key];
    if (!steps) return;
    event.preventDefault(); // or the strip scrolls by itself
    const days = Array.from(
      event.currentTarget.querySelectorAll<HTMLElement>('[role=radio]:not([aria-disabled=true])'),
    );
    const next = days[days.indexOf(event.target as HTMLElement) + steps];
    next?.focus();
    next?.click();
  },
};
export const dayKeys = (isStop: boolean) => ({ tabIndex: isStop ? (0 as const) : (-1 as const) });
