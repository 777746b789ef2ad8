import type { View } from 'react-native';

/** Leads the keyboard to what has just covered the page. */
export function moveFocus(element: View | null): void {
  element?.focus();
}
