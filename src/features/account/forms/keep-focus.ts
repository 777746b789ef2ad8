import type { RefObject } from 'react';
import { type BlurEvent, codegenNativeCommands, type TextInput, type ViewProps } from 'react-native';

/** For what belongs to a text field: a press on it leaves the focus in the field. A phone does so by itself. */
export const keepFocus: ViewProps = {};

const Commands = codegenNativeCommands<{ focus: (field: TextInput) => void }>({
  supportedCommands: ['focus'],
});

/**
 * Gives a field the keyboard. Its own `focus()` does nothing while it has the focus (`TextInputState.focusTextInput`),
 * and it keeps that when the phone's Back key closes the keyboard.
 */
export const openKeyboard = (field: TextInput | null) => field && Commands.focus(field);

/** Opens a field, then gives it the keyboard: a phone's field can't take that before it has appeared. */
export function openField(open: () => void, field: RefObject<TextInput | null>) {
  open();
  setTimeout(() => openKeyboard(field.current), 100);
}

/** For what the browser's Tab key passes over. */
export const passedOver: ViewProps = {};

/** Shows or hides a password by `change`, and leaves the caret where it is. A phone does so by itself. */
export const keepCaret = (_field: RefObject<TextInput | null>, change: () => void) => change();

/** Whether the user has gone on to something else on the page. A phone's field is told of nothing but that. */
export const isLeft = (_event: BlurEvent) => true;
