import type { TextInput, ViewProps } from 'react-native';

/**
 * A browser would take the focus away from the field as soon as the mouse goes down beside its text. Its Tab key goes
 * from field to field, so it opens one that is still a button: what was typed into that would be lost.
 */
export const keepFocus = {
  onMouseDown(event: { target: unknown; preventDefault: () => void }) {
    if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
  },
} as ViewProps;

/** A browser's field has the keyboard as long as it has the focus. */
export const openKeyboard = (field: TextInput | null) => field?.focus();
