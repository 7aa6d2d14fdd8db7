import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Calls `onBack` when the back button of the phone is pressed, in place of leaving the page. */
export function useBackHandler(onBack: () => void, isEnabled = true): void {
  const handleBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isEnabled) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      handleBack();
      return true;
    });
    return () => subscription.remove();
  }, [isEnabled]);
}
