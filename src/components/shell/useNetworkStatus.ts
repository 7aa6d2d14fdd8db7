import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { isConnected, watchNetwork } from '@/services/phone/network';

const CHECK_INTERVAL_MS = 30_000;

/**
 * Whether the phone is online. Changes are known at once, since the signal may last for seconds only. Not every phone reports
 * them all, so it is also checked regularly, and when the app comes to the foreground.
 */
export function useNetworkStatus(): boolean {
  const [isOnline, setOnline] = useState(true);
  useEffect(() => {
    let isMounted = true;
    const check = () => void isConnected().then((connected) => isMounted && setOnline(connected));
    check();
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && check());
    const timer = setInterval(check, CHECK_INTERVAL_MS);
    const stopWatching = watchNetwork(check);
    return () => {
      isMounted = false;
      subscription.remove();
      clearInterval(timer);
      stopWatching();
    };
  }, []);
  return isOnline;
}
