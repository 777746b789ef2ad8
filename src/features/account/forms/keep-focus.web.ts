import type { RefObject } from 'react';
import { flushSync } from 'react-dom';
import type { BlurEvent, TextInput, ViewProps } from 'react-native';

/**
 * A browser would take the focus away from the field as soon as the mouse goes down beside its text. Its Tab key goes
 * from field to field, so it opens one that is still a button: what was typed into that would be lost.
 */
export const keepFocus = {
  onMouseDown(event: { target: unknown; preventDefault: () => void }) {
    if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
  },
  // `Pressable` tells of its own focus, not of the field's in it.
  onFocus: ({ currentTarget }: { currentTarget: unknown }) => (currentTarget as HTMLElement).click(),
} as ViewProps;

/** A browser's field has the keyboard as long as it has the focus. */
export const openKeyboard = (field: TextInput | null) => field?.focus();

/** Opens a field and gives it the focus at once: the next letter may follow within a few milliseconds. */
export function openField(open: () => void, field: RefObject<TextInput | null>) {
  flushSync(open);
  openKeyboard(field.current);
}

export const passedOver: ViewProps = { tabIndex: -1 };

/** Chromium puts the caret first in a field whose type has changed, as soon as the page is laid out. */
export function keepCaret(field: RefObject<TextInput | null>, change: () => void) {
  const input = field.current as unknown as HTMLInputElement;
  const { selectionStart, selectionEnd } = input;
  flushSync(change);
  input.getBoundingClientRect();
  input.setSelectionRange(selectionStart, selectionEnd);
}

/** Who looks at another window hasn't left the field: it is told of `blur`, and has the focus again on return. */
export const isLeft = ({ target }: BlurEvent) => (target as unknown) !== document.activeElement;
