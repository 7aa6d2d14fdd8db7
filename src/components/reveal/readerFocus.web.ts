import type { View } from 'react-native';

export function takeFocus(view: View | null): () => void {
  const before = document.activeElement;
  (view as unknown as HTMLElement | null)?.focus({ preventScroll: true });
  return () => before instanceof HTMLElement && before.focus({ preventScroll: true });
}
