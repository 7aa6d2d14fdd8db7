import { AccessibilityInfo, type View } from 'react-native';

/** Brings a screen reader to what has just appeared. On a phone it finds its own way back. */
export function takeFocus(view: View | null): () => void {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  return () => undefined;
}
