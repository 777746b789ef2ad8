import type { StyleProp, ViewStyle } from 'react-native';

export const isPasteButtonAvailable: boolean = false;

/** A browser tells nothing of the clipboard without asking its user. */
export async function hasClipboardUrl(): Promise<boolean> {
  return false;
}

export const getClipboardText = (): Promise<string> => navigator.clipboard.readText();
export const setClipboardText = (text: string): Promise<void> => navigator.clipboard.writeText(text);

export function PasteButton(_props: { onPaste: (text: string) => void; style?: StyleProp<ViewStyle> }) {
  return null;
}
