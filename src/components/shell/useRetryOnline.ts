import { useEffect, useEffectEvent } from 'react';

import type { Loadable } from '@/components/ui/useLoaded';

import { useNetworkStatus } from './useNetworkStatus';

/** What could not load without a network loads when it is back. */
export function useRetryOnline({ value, hasFailed, retry }: Loadable<unknown>): void {
  const online = useNetworkStatus();
  const tryAgain = useEffectEvent(() => {
    if (hasFailed && value === undefined) retry();
  });
  useEffect(() => {
    if (online) tryAgain();
  }, [online]);
}
