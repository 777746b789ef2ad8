import { Pressable } from 'react-native';
import type { PasteButtonProps } from '../clipboard-types';
import { phone } from './phone';

export const isPasteButtonAvailable: boolean = false;
export const hasClipboardUrl = async (): Promise<boolean> => URL.canParse(phone.clipboard);
export const getClipboardText = async (): Promise<string> => phone.clipboard;

export async function setClipboardText(text: string): Promise<void> {
  phone.clipboard = text;
}

export const PasteButton = ({ onPaste }: PasteButtonProps) => (
  <Pressable
    aria-label="Paste"
    onPress={() =>
      onPaste(phone.clipboard ? { type: 'text', text: phone.clipboard } : { type: 'image', text: null })
    }
  />
);
