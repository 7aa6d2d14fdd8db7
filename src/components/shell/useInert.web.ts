import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/** Takes a part of the page from the keyboard too. Afterwards the focus is where it was. */
export function useInert(view: RefObject<View | null>, isInert: boolean): void {
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!isInert || !element) return;
    const before = document.activeElement;
    element.toggleAttribute('inert', true);
    return () => {
      element.toggleAttribute('inert', false);
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [view, isInert]);
}
