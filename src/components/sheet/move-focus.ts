import { AccessibilityInfo, type View } from 'react-native';

/** Leads a screen reader to what has just covered the screen; it finds its way back by itself. */
export function moveFocus(element: View | null): () => void {
  if (element) AccessibilityInfo.sendAccessibilityEvent(element, 'focus');
  return () => {};
}
