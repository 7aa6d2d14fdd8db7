import { useEffect, useEffectEvent } from 'react';

import type { Loadable } from '@/components/ui/useLoaded';

import { useNetworkStatus } from './useNetworkStatus';

/** Retries data that could not be loaded offline when the network is back. */
export function useRetryOnline({ value, hasFailed, retry }: Loadable<unknown>): void {
  const isOnline = useNetworkStatus();
  const retryIfMissing = useEffectEvent(() => {
    if (hasFailed && value === undefined) retry();
  });
  useEffect(() => {
    if (isOnline) retryIfMissing();
  }, [isOnline]);
}
