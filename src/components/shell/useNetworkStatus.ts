import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { isConnected, watchNetwork } from '@/services/phone/network';

const CHECK_INTERVAL_MS = 30_000;

/**
 * Calls `onStatus` with whether the phone is online, until the returned function is called. Changes are known at once, since
 * the signal may last for seconds only. Not every phone reports them all, so it is also checked regularly, and when the app
 * comes to the foreground.
 */
export function watchNetworkStatus(onStatus: (isOnline: boolean) => void): () => void {
  let isWatching = true;
  const check = () => void isConnected().then((isOnline) => isWatching && onStatus(isOnline));
  check();
  const subscription = AppState.addEventListener('change', (state) => state === 'active' && check());
  const timer = setInterval(check, CHECK_INTERVAL_MS);
  const stopWatching = watchNetwork(check);
  return () => {
    isWatching = false;
    subscription.remove();
    clearInterval(timer);
    stopWatching();
  };
}

/** Whether the phone is online. */
export function useNetworkStatus(): boolean {
  const [isOnline, setOnline] = useState(true);
  useEffect(() => watchNetworkStatus(setOnline), []);
  return isOnline;
}
