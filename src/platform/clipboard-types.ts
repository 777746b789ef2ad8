import type { StyleProp, ViewStyle } from 'react-native';

/** A text, or something that the control should not have taken. */
type PastedItem = { type: string; text: string | null };

export type PasteButtonProps = {
  backgroundColor: string;
  foregroundColor: string;
  style: StyleProp<ViewStyle>;
  onPaste: (pasted: PastedItem) => void;
};
