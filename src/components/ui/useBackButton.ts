import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While it is on, the phone's back button does this, and the page below stays. */
export function useBackButton(onBack: () => void, isOn = true): void {
  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!isOn) return;
    const listening = BackHandler.addEventListener('hardwareBackPress', () => {
      back();
      return true;
    });
    return () => listening.remove();
  }, [isOn]);
}
