import { ClipboardPasteButton, getStringAsync, hasUrlAsync, setStringAsync } from 'expo-clipboard';
import type { PasteButtonProps } from './clipboard-types';
import { isAndroid } from './os';

export { isPasteButtonAvailable } from 'expo-clipboard';

/**
 * Whether there is a web address to paste. iOS tells without showing the user that it was asked; Android has to be
 * read for it.
 */
export async function hasClipboardUrl(): Promise<boolean> {
  return isAndroid ? /^https?:\/\/\S+$/i.test((await getStringAsync()).trim()) : hasUrlAsync();
}

export const getClipboardText = (): Promise<string> => getStringAsync();

export async function setClipboardText(text: string): Promise<void> {
  await setStringAsync(text);
}

/** The system's own paste control, which needs no further permission (iOS only). */
export function PasteButton({ onPaste, ...look }: PasteButtonProps) {
  return (
    <ClipboardPasteButton
      acceptedContentTypes={['plain-text']}
      displayMode="iconOnly"
      cornerStyle="fixed"
      {...look}
      onPress={(pasted) => onPaste({ type: pasted.type, text: pasted.type === 'text' ? pasted.text : null })}
    />
  );
}
