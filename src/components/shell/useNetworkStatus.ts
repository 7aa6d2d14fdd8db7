import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { isConnected } from '@/services/phone/network';

const EVERY = 30_000;

/** Looks at the connection at once, whenever the app comes back to the front, and every half minute. */
export function useNetworkStatus(): boolean {
  const [online, setOnline] = useState(true);
  useEffect(() => {
    let here = true;
    const check = () => void isConnected().then((connected) => here && setOnline(connected));
    check();
    const watching = AppState.addEventListener('change', (state) => state === 'active' && check());
    const timer = setInterval(check, EVERY);
    return () => {
      here = false;
      watching.remove();
      clearInterval(timer);
    };
  }, []);
  return online;
}
