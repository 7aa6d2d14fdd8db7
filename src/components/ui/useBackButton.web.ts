import { useEffect, useEffectEvent } from 'react';

/** A browser's way back is the browser's own. What lies over a page goes with Escape. */
export function useBackButton(onBack: () => void, isOn = true): void {
  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!isOn) return;
    const listen = ({ key }: KeyboardEvent) => key === 'Escape' && back();
    // A dialog further up listens on the document, and keeps the key to itself.
    window.addEventListener('keyup', listen);
    return () => window.removeEventListener('keyup', listen);
  }, [isOn]);
}
