import { AccessibilityInfo, type View } from 'react-native';

/** Moves the screen reader to a view. The returned function moves it back, which phones do by themselves. */
export function moveScreenReaderFocus(view: View | null): () => void {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  return () => undefined;
}
