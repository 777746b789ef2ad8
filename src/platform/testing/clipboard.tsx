import type { StyleProp, ViewStyle } from 'react-native';
import { phone } from './phone';

export const isPasteButtonAvailable: boolean = false;
export const hasClipboardUrl = async (): Promise<boolean> => URL.canParse(phone.clipboard);
export const getClipboardText = async (): Promise<string> => phone.clipboard;

export async function setClipboardText(text: string): Promise<void> {
  phone.clipboard = text;
}

export function PasteButton(_props: { onPaste: (text: string) => void; style?: StyleProp<ViewStyle> }) {
  return null;
}
