import { nextReturn } from './app-state';

declare global {
  interface Document {
    /** Missing in some browsers. */
    ariaNotify?(text: string): void;
  }
}

export async function announce(text: string): Promise<void> {
  if (document.hidden) await nextReturn();
  document.ariaNotify?.(text);
}

/** Browsers don't know how long their users need. */
export const timeToPress = async (time: number): Promise<number> => time;
