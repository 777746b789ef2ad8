import { ClipboardPasteButton, getStringAsync, hasUrlAsync, setStringAsync } from 'expo-clipboard';
import type { StyleProp, ViewStyle } from 'react-native';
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
export function PasteButton(props: { onPaste: (text: string) => void; style?: StyleProp<ViewStyle> }) {
  return (
    <ClipboardPasteButton
      acceptedContentTypes={['plain-text']}
      displayMode="iconOnly"
      style={props.style}
      onPress={(pasted) => {
        if (pasted.type === 'text') props.onPaste(pasted.text);
      }}
    />
  );
}
