import { useEffect, useEffectEvent } from 'react';

import type { AsyncData } from '@/components/ui/useAsyncData';

import { useNetworkStatus } from './useNetworkStatus';

/** Retries data that could not be loaded offline when the network is back. */
export function useRetryWhenOnline({ value, hasFailed, retry }: AsyncData<unknown>): void {
  const isOnline = useNetworkStatus();
  const retryIfMissing = useEffectEvent(() => {
    if (hasFailed && value === undefined) retry();
  });
  useEffect(() => {
    if (isOnline) retryIfMissing();
  }, [isOnline]);
}
