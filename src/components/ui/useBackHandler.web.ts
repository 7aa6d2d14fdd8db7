import { useEffect, useEffectEvent } from 'react';

/** In a browser the Escape key replaces the phone's back button. */
export function useBackHandler(onBack: () => void, isEnabled = true): void {
  const handleBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isEnabled) return;
    const handleKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      event.preventDefault();
      handleBack();
    };
    // An open dialog listens on the document and stops the event there, so it closes first.
    window.addEventListener('keyup', handleKey);
    return () => window.removeEventListener('keyup', handleKey);
  }, [isEnabled]);
}
