import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/** Keeps the keyboard focus out of a view while `isInert` is true, and then returns the focus to where it was. */
export function useInert(view: RefObject<View | null>, isInert: boolean): void {
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!isInert || !element) return;
    const previousFocus = document.activeElement;
    element.toggleAttribute('inert', true);
    return () => {
      element.toggleAttribute('inert', false);
      if (previousFocus instanceof HTMLElement) previousFocus.focus({ preventScroll: true });
    };
  }, [view, isInert]);
}
