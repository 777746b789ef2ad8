import type { PasteButtonProps } from './clipboard-types';

export const isPasteButtonAvailable: boolean = false;

/** A browser tells nothing of the clipboard without asking its user. */
export async function hasClipboardUrl(): Promise<boolean> {
  return false;
}

export const getClipboardText = (): Promise<string> => navigator.clipboard.readText();
export const setClipboardText = (text: string): Promise<void> => navigator.clipboard.writeText(text);

export const PasteButton = (_props: PasteButtonProps) => null;
