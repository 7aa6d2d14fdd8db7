import type { View } from 'react-native';

export function moveScreenReaderFocus(view: View | null): () => void {
  const previous = document.activeElement;
  (view as unknown as HTMLElement | null)?.focus({ preventScroll: true });
  return () => previous instanceof HTMLElement && previous.focus({ preventScroll: true });
}
